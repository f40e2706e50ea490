using Messages;

namespace Game.Social;

/// <summary>The slot of an invitee or inviter, with its reward. It is never emptied.</summary>
public sealed class CallRewardData : StatusData<CallRewardConfig>
{
    private const int FirstNameNumber = 9999, NameNumbers = 999;

    public event Action<CallRewardData>? unlockEvent, claimEvent;

    /// <summary>Null while the slot is empty.</summary>
    public string? uId { get; private set; }

    public string? uNm { get; private set; }

    /// <summary>Loaded and saved, but not used.</summary>
    public int uaId { get; private set; }

    public int maxStage { get; private set; }

    public InviteCodeGetUserModel? userModel { get; private set; }

    public void reloadByModel(InviteCodeGetUserModel userModel)
    {
        (this.userModel, uId, maxStage) = (userModel, userModel.UserId, userModel.MaxStage);
        uNm = userModel.Name is ""
            ? LocalizedUtils.Format("江湖小虾米{0}", FirstNameNumber + IntConvert.toCCRandomIndex(NameNumbers))
            : userModel.Name;
    }

    public bool unlockSlot() => Move(CallSlotStatus.Lock, CallSlotStatus.Unlock, unlockEvent);

    public bool claimSlot() => Move(CallSlotStatus.Unlock, CallSlotStatus.Claim, claimEvent);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setString("uId", uId, null);
        cacheData.setString("uNm", uNm, null);
        cacheData.setInt("uaId", uaId);
        cacheData.setInt("ms", maxStage);
        cacheData["st"] = status;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        status = CallSlotStatus.Lock;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (uId, uNm) = (parameters.stringValue("uId", null), parameters.stringValue("uNm", null));
        (uaId, maxStage, status) = (parameters.intValue("uaId"), parameters.intValue("ms"), parameters.intValue("st"));
    }
}

public static class CallSlotStatus
{
    public const int None = 0, Lock = 1, Unlock = 2, Claim = 3;
}
