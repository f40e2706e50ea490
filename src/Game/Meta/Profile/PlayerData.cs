/*
 * Keeps the player's identity and cosmetics, and moves on with the server clock. The dictionaries
 * are null until initialize creates them; a reload then fills them from the config and the saved
 * values, and updateValue derives the lists and checks the portrait, so it needs them filled. The
 * setters here only change state: saving is left to the caller, as EducationData does for titles.
 * updateByNtpTime passes the time to the day timer and to each title.
 */
namespace Game.Meta;

/// <summary>The player's profile: name, portrait and title.</summary>
public sealed partial class PlayerData : UnitSimpleData<PlayerConfig>, IUpdateTimeObject
{
    private const double GemsForAnotherName = 300;
    private const int DefaultAvatarId = 0;

    [Saved("refreshTime")] private UpdateTimeObject timeObject { get; } = new() { name = "loginDayTimeObject" };

    /// <summary>
    /// The timer's start event is what counts a played day, so it is hooked up here, before
    /// reloadDataByConfig can start the timer.
    /// </summary>
    public PlayerData() => timeObject.startEvent += startEvent;

    public event Action? updateShowNameEvent;

    public event Action? loginDayChangeEvent;

    public string showName { get; private set; } = "";

    [Saved] public bool modifiedShowName { get; private set; }

    [Saved] public int nameModifyCount { get; private set; }

    [Saved] public bool hadPopRateWindow { get; set; }

    [Saved] public bool hadPopBindRemindWindow { get; set; }

    /// <summary>The player's names that the server has refused.</summary>
    public List<string> historyIllegalName { get; private set; } = [];

    /// <summary>The scenes of finished tea breaks that have brought nothing yet.</summary>
    public HashSet<string> keptBreaks { get; private set; } = [];

    /// <summary>The number of days on which he has played.</summary>
    [Saved] public int loginDay { get; private set => Watched.Set(ref field, value, loginDayChangeEvent); }

    /// <summary>All portraits, owned or not.</summary>
    public Dictionary<int, PlayerAvatarData> avatars { get; private set; } = null!;

    /// <summary>All titles, owned or not.</summary>
    public Dictionary<int, PlayerTitleData> titles { get; private set; } = null!;

    public List<PlayerAvatarData> avatarList { get; private set; } = [];

    public List<PlayerTitleData> titleList { get; private set; } = [];

    [Saved("avId")] public int avatarId { get; private set; }

    [Saved("tltId")] public int titleId { get; private set; }

    public PlayerAvatarData? curAvatar => avatars.GetValueOrDefault(avatarId);

    public PlayerAvatarData? defaultAvatar => avatars.GetValueOrDefault(DefaultAvatarId);

    public PlayerTitleData? curTitle => titles.GetValueOrDefault(titleId);

    /// <summary>The price of a new name in gems. The first change is free.</summary>
    public double nameModifierCost => nameModifyCount == 0 ? 0 : GemsForAnotherName;

    /// <summary>
    /// A draw of 25 gives the number 9999 + 25 = 10024.
    /// </summary>
    private static string initShowName => LocalizedUtils.Format("江湖小虾米{0}", 9999 + RandomSync.randomSharedInstance.Next(999));

    public void updateShowName(string name)
    {
        // HttpConfig holds a second copy of the name, which PlayerDataHandler also sets after
        // loading; both must change together.
        HttpConfig.userName = showName = name;
        modifiedShowName = true;
        // This ends the free change: the cost is 0 while the count is 0, and 300 from then on. A
        // caller has to read the price before this call.
        nameModifyCount++;
        updateShowNameEvent?.Invoke();
    }

    public void updateHistoryIllegalName(string name) => historyIllegalName.Add(name);

    /// <summary>For the portraits of other players, which may be unknown to this version of the game.</summary>
    public PlayerAvatarData? AvatarOrDefault(int id) => avatars.GetValueOrDefault(id) ?? defaultAvatar;

    /// <summary>
    /// Null keeps the present portrait, whereas null in setTitle takes the title off.
    /// </summary>
    public void setAvatar(PlayerAvatarData? avatarData) => avatarId = avatarData?.id ?? avatarId;

    public void setTitle(PlayerTitleData? titleData) => titleId = titleData?.id ?? IC.NotFound;

    public bool updateByNtpTime(int ntpTime)
    {
        var changed = timeObject.updateByNtpTime(ntpTime);
        // The |= operator doesn't short-circuit, so the remaining titles still get the time after
        // one has reported a change.
        foreach (var title in titleList)
            changed |= title.updateByNtpTime(ntpTime);
        return changed;
    }

    public override void initialize()
    {
        base.initialize();
        (avatars, titles) = ([], []);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        // These three have no Saved attribute, so they are written by hand, under the same keys
        // that reloadDataByData reads.
        cacheData["showName"] = showName;
        cacheData.setList("historyIllegalName", historyIllegalName);
        cacheData.setList("keptBreaks", keptBreaks.ToList());
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        reloadDataByData(null);
        timeObject.start();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        // A save without a name gets a random one, which doesn't count as a modification.
        showName = parameters.stringValue("showName", null) ?? initShowName;
        historyIllegalName = parameters.stringListValue("historyIllegalName");
        keptBreaks = [.. parameters.stringListValue("keptBreaks")];
        loadUserDataByDict(parameters, "avt", avatars, config.avatars);
        loadUserDataByDict(parameters, "tlt", titles, config.titles);
    }

    protected override void updateValue()
    {
        base.updateValue();
        avatarList = avatars.ById();
        titleList = titles.ById();
        // A portrait that is unknown or locked falls back to the default. The worn title is
        // checked elsewhere, in EducationData.startPlayerTitle.
        if (curAvatar is not { unlocked: true })
            avatarId = DefaultAvatarId;
    }

    private void startEvent() => loginDay++;
}
