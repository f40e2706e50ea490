using System.Text;
using EducationUI;
using Google.Protobuf;

namespace Game.Samples;

/// <summary>
/// Minimal tables for tests and battle previews that set their own values: just enough for the state hub to start, with everything unlocked
/// and nothing owned. All others use a <see cref="SamplePlayer"/>.
/// </summary>
public static class EmptyTables
{
    private static readonly byte[] Objects = new ObjectConfigRoot
    {
        Config = { Resource.Keys.Select(pair => new ObjectConfig { Key = pair.Value, Type = ObjectType.Resource, Fid = pair.Key, Title = pair.Value }) },
    }.ToByteArray();

    private static readonly string Resources = Config(Resource.Keys.Keys, "{}");

    private static readonly string Unlocks = Config(Enumerable.Range(1, 150).Append(10003), """{"unlocked":true,"type":"stage"}""");

    /// <summary>Loads the tables and attaches a new hub to the main screen.</summary>
    public static EducationData Enter(EducationNode main)
    {
        Load();
        main.mainData = new EducationData { mainNode = main };
        main.mainData.preload();
        return main.mainData;
    }

    public static void Load()
    {
        DatabaseManager.Instance.setSecretSourceKey("u7");
        NTPManager.Instance.UseOwnClock();
        Load(AccountDataHandler.Instance);
        AccountDataHandler.Instance.dataRoot.userId = "u7";
        Load(PackDataHandler.Instance);
        ObjectDataHandler.Instance.ReadConfig(Objects);
        Load(ResourceDataHandler.Instance, Resources);
        Load(UnlockSystemDataHandler.Instance, Unlocks);
        Load(SettingDataHandler.Instance, """{"autoPause":true}""");
        Load(PlayerDataHandler.Instance);
        Load(ResetDataHandler.Instance);
        Load(TrainingDataHandler.Instance);
        Load(HonorDataHandler.Instance);
        Load(OfflineDataHandler.Instance);
        Load(ReviveDataHandler.Instance, """{"addTimeCount":30}""");
        Load(EnergyDataHandler.Instance, Config(Energy.OfResource.Values, "{}"));
        Load(BreakthroughDataHandler.Instance, """{"energy":1}""");
        Load(RewardChannelDataHandler.Instance);
        Load(ReceiptDataHandler.Instance);
        Load(StageRewardDataHandler.Instance, """{"chose":{"1":{}}}""");
        Load(ChapterDataHandler.Instance);
        Load(ChestDataHandler.Instance);
        Load(DailyTaskDataHandler.Instance);
        Load(WeekTaskDataHandler.Instance);
        Load(SpecTaskDataHandler.Instance);
        Load(PropDataHandler.Instance);
        Load(MailDataHandler.Instance, """{"config":{"1":{},"2":{}}}""");
        Load(ClanDataHandler.Instance);
        Load(PTTDataHandler.Instance);
        Load(MysteryDataHandler.Instance);
        Load(VipDataHandler.Instance);
        Load(Trial1DataHandler.Instance);
        Load(Trial2DataHandler.Instance);
        Load(Trial3DataHandler.Instance);
        Load(Trial4DataHandler.Instance);
        Load(Trial5DataHandler.Instance);
        Load(Trial6DataHandler.Instance);
        Load(Trial7DataHandler.Instance);
        Load(Trial8DataHandler.Instance);
        Load(Trial9DataHandler.Instance);
        Load(Trial10DataHandler.Instance);
        Load(Trial11DataHandler.Instance);
        Load(Trial12DataHandler.Instance);
        Load(Trial13DataHandler.Instance);
        Load(Trial14DataHandler.Instance);
        Load(Trial15DataHandler.Instance);
        Load(Trial16DataHandler.Instance);
        Load(Trial17DataHandler.Instance);
        Load(Trial18DataHandler.Instance);
        Load(Trial19DataHandler.Instance);
        Load(Trial20DataHandler.Instance);
        Load(Trial21DataHandler.Instance);
        Load(Trial22DataHandler.Instance);
        Load(Trial23DataHandler.Instance);
        Load(Trial24DataHandler.Instance);
        Load(Trial25DataHandler.Instance);
        Load(Trial26DataHandler.Instance);
        Load(Trial27DataHandler.Instance);
        Load(Trial28DataHandler.Instance);
        Load(Trial100DataHandler.Instance);
        Load(Trial101DataHandler.Instance);
        Load(Trial200DataHandler.Instance);
        Load(Trial201DataHandler.Instance);
        Load(RecordDataHandler.Instance);
        Load(StoreDataHandler.Instance);
    }

    /// <summary>Gives a module another configuration, and the player a new table for it.</summary>
    public static void Load<A, B, C>(SimpleDataHandler<A, B, C> handler, string config = "{}")
        where A : NSObject, new()
        where B : UnitSimpleData<A>, new()
        where C : SimpleDataHandler<A, B, C>, new()
    {
        handler.ReadConfig(Encoding.UTF8.GetBytes(config));
        handler.LoadUserData(null, null);
    }

    /// <summary>A configuration with the same entry for each id.</summary>
    public static string Config(IEnumerable<int> ids, string entry) =>
        "{\"config\":{" + string.Join(',', ids.Select(id => $"\"{id}\":{entry}")) + "}}";
}
