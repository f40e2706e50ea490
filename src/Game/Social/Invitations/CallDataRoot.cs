using Messages;

namespace Game.Social;

/// <summary>The player's code, name, manual and slots in one invitation event. They are kept between the event's runs.</summary>
public sealed partial class CallDataRoot : UnitSimpleData<CallConfigRoot>
{
    /// <summary>Number of players who can enter one code.</summary>
    public const int InviteCodeSetLimit = 5;

    /// <summary>Number of codes that a player can enter.</summary>
    public const int InviteCodeGetLimit = 1;

    public const int CodeLength = 9;

    public event Action<string>? updateNameEvent;

    /// <summary>Raised when the server's record has been applied.</summary>
    public event Action? RecordApplied;

    public int currId => currCon?.id ?? 0;

    /// <summary>His manual.</summary>
    public CallConfig? currCon { get; private set; }

    /// <summary>Null until he has chosen one.</summary>
    [Saved] public string? name { get; private set; }

    /// <summary>Null until the server has sent it.</summary>
    [Saved] public string? code { get; private set; }

    /// <summary>Whether he has entered another player's code.</summary>
    [Saved] public bool unlockTask { get; private set; }

    /// <summary>The slots of players who have entered his code.</summary>
    public Dictionary<int, CallRewardData> setUserDatas { get; private set; } = [];

    /// <summary>The slot of the player whose code he has entered.</summary>
    public Dictionary<int, CallRewardData> getUserDatas { get; private set; } = [];

    public List<CallRewardData> setUserList { get; private set; } = [];

    public List<CallRewardData> getUserList { get; private set; } = [];

    /// <summary>Number of his invitees in the last record; 0 after loading.</summary>
    public int setUserCount { get; private set; }

    /// <summary>Number of invitees who have reached the team reward's stage.</summary>
    public int setMaxStageCount { get; private set; }

    public bool setMaxStageClaimReward { get; private set; }

    public bool HasReachedTeamGoal => config.HasTeamReward && setMaxStageCount >= config.setMaxStageNum;

    public void reloadByModel(InviteCodeGetModel model)
    {
        code = model.InviteCode;
        reloadUsers(model.SetUsers, setUserList);
        var invitees = setUserList.FindAll(static slot => !string.IsNullOrEmpty(slot.uId));
        (setUserCount, setMaxStageCount) = (invitees.Count, invitees.Count(slot => slot.maxStage >= config.setMaxStage));
        if (!unlockTask)
        {
            reloadUsers(model.GetUsers, getUserList);
            unlockTask = getUserList.TrueForAll(static slot => slot.status != CallSlotStatus.Lock);
        }

        RecordApplied?.Invoke();
    }

    public void setName(string name)
    {
        this.name = name;
        updateNameEvent?.Invoke(name);
    }

    /// <summary>Draws a manual of another type. If there is none, he keeps his own.</summary>
    public int refreshCallId()
    {
        currCon = config.configList.FindAll(theme => theme.type != (currCon?.type ?? 0)).getRandomOne() ?? currCon;
        return currId;
    }

    /// <summary>Returns true once. The caller has checked <see cref="HasReachedTeamGoal"/>.</summary>
    public bool claimSetMaxStageReward()
    {
        if (setMaxStageClaimReward)
            return false;

        setMaxStageClaimReward = true;
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["currId"] = currId;
        if (config.HasTeamReward)
            cacheData["smscr"] = setMaxStageClaimReward;
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        base.updateValue();
        setUserList = setUserDatas.ById();
        getUserList = getUserDatas.ById();
    }

    /// <summary>A known player keeps his slot, and a new one gets the first free slot. Surplus players are ignored.</summary>
    private static void reloadUsers(IEnumerable<InviteCodeGetUserModel> userModels, List<CallRewardData> rewardDatas)
    {
        foreach (var user in userModels)
        {
            if (rewardDatas.Find(slot => slot.uId == user.UserId) is { } his)
            {
                his.reloadByModel(user);
            }
            else if (rewardDatas.Find(static slot => slot.uId == null) is { } free)
            {
                free.reloadByModel(user);
                free.unlockSlot();
            }
        }
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        setMaxStageClaimReward = saved.boolValue("smscr");
        (setUserDatas, getUserDatas, setUserCount, setMaxStageCount) = ([], [], 0, 0);
        loadUserDataByDict(saved, "setUsers", setUserDatas, config.setRewards);
        loadUserDataByDict(saved, "getUsers", getUserDatas, config.getRewards);
        currCon = config.getConfig(saved.intValue("currId"));
        if (currCon == null)
            refreshCallId();
    }
}
