using System.Runtime.CompilerServices;
using Engine;
using Engine.Assets;
using Game.App;
using Game.Core;
using Game.Data;
using Game.Events;
using Game.Meta;
using Game.Modes;
using Game.Social;
using Game.Store;
using Google.Protobuf;

namespace Server;

/// <summary>
/// The parts of the game's configuration that the server needs: the tables that players save, the schedules of events, the rules of boards and
/// clans. Read once before the server answers, since the game's services are made for one thread at a time.
/// </summary>
public sealed class GameTables(IReadOnlySet<string> saved, IReadOnlyDictionary<int, OpenSchedule> schedules)
{
    /// <summary>By the id of a window.</summary>
    public IReadOnlyDictionary<int, OpenSchedule> Schedules => schedules;

    /// <summary>The mail that every player gets. Shared by all calls, so it must not be changed.</summary>
    public MailGetModel? WelcomeMail { get; init; }

    public RankTables Ranks { get; init; } = new(new RankConfigRoot(), new PTTConfigRoot());

    /// <summary>The boards of live events, by name. Shared by all calls, so they must not be changed.</summary>
    public IReadOnlyDictionary<string, EventBoardConfig> EventBoards { get; init; } = new Dictionary<string, EventBoardConfig>();

    /// <summary>By the id of the event.</summary>
    public IReadOnlyDictionary<int, RaceHDConfig> Races { get; init; } = new Dictionary<int, RaceHDConfig>();

    public ClanConfig Clans { get; init; } = new();

    public FriendTables Friends { get; init; } = new();

    /// <summary>The equipment whose chips a member may ask his clan for: everything but weapons.</summary>
    public IReadOnlySet<int> Donatable { get; init; } = new HashSet<int>();

    /// <summary>The mysteries that trials may contain. A clan fights for those that its members have found.</summary>
    public MysteryConfigRoot Mysteries { get; init; } = new();

    /// <summary>The tasks that all players work on together, by id.</summary>
    public IReadOnlySet<int> SharedTasks { get; init; } = new HashSet<int>();

    /// <summary>Null if no chests are sold.</summary>
    public ChestTables? Chests { get; init; }

    public bool AreSaved(string table) => saved.Contains(table);

    public static GameTables Load()
    {
        var saved = new HashSet<string>();
        foreach (var entry in Read("module.json").dictListValue("config"))
        {
            // Reads the constant from the handler's class, since the handler itself belongs to the game's thread.
            if (ClassNames.Find(entry.stringValue("class", "")) is { } type && typeof(IDataHandler).IsAssignableFrom(type)
                && ((IDataHandler)RuntimeHelpers.GetUninitializedObject(type)).handleDataType == HandleDataType.PackToSvr)
                saved.Add(entry.stringValue("tableName", ""));
        }

        var schedules = new Dictionary<int, OpenSchedule>();
        foreach (var (id, entry) in Read("open.json").GetValueOrDefault("config") as Dictionary<string, object?> ?? [])
        {
            if (int.TryParse(id, out var number) && entry is Dictionary<string, object?> window)
                schedules[number] = new OpenSchedule(window.stringValue("type", ""), window.intListValue("day") ?? []);
        }

        var equipment = Read<EquipmentConfigRoot>("equipment.json").configList;
        return new GameTables(saved, schedules)
        {
            Chests = new(Read<ChestConfigRoot>("chest.json"), equipment, Read<VipConfigRoot>("vip.json").FinalRateOf),
            Clans = Read<ClanConfig>("clan.json"),
            Friends = new(
                Read<TourConfigRoot>("tour.json"), Read<HouseConfigRoot>("house.json"), Read<StickerConfigRoot>("sticker.json")),
            Donatable = equipment.Where(kind => kind.type != Equipment.Weapon).Select(kind => kind.id).ToHashSet(),
            Mysteries = Read<MysteryConfigRoot>("mystery.json"),
            SharedTasks = Read<BWHDConfig>("bwhd.json").tasks.Keys.ToHashSet(),
            WelcomeMail = Read("mail.json").objectValueByDict<WelcomeMailConfig>("welcome").Model,
            Races = ReadMessage<RaceHDConfigRoot>("raceHD.bytes").Config.ToDictionary(),
            Ranks = new RankTables(Read<RankConfigRoot>("rank.json"), Read<PTTConfigRoot>("ptt.json")),
            EventBoards = EventBoardCalls.Named(
                Read<ScoreRankConfigRoot>("scoreRank.json"), Read<TrialHDRankConfigRoot>("trialHDRank.json")),
        };
    }

    private static T Read<T>(string file) where T : NSObject, new()
    {
        var root = new T();
        root.initialize(Read(file));
        return root;
    }

    private static T ReadMessage<T>(string file) where T : class, IMessage, new() => ProtobufConfigUtil.ParseFrom<T>(
        AssetCrypto.PrepareConfigBytes(FileUtils.Instance.LoadFromFile<TextAsset>(file), file)) ?? new T();

    private static Dictionary<string, object?> Read(string file)
    {
        if (FileUtils.Instance.LoadFromFile<TextAsset>(file) is { } asset
            && JsonParse.DeserializeObject<Dictionary<string, object?>>(asset.Text) is { } table)
            return table;

        Log.Error($"the server finds no {file}");
        return [];
    }
}
