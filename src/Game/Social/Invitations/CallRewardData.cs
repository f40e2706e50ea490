/*
 * Holds who fills a slot and how far its reward has come, from Lock through Unlock to Claim.
 * CallDataRoot calls reloadByModel and, for a newly filled slot, unlockSlot;
 * EducationData.claimCallReward calls claimSlot later.
 */
using Messages;

namespace Game.Social;

/// <summary>The slot of an invitee or inviter, with its reward. It is never emptied.</summary>
public sealed partial class CallRewardData : StatusData<CallRewardConfig, CallSlotStatus>
{
    private const int FirstNameNumber = 9999, NameNumbers = 999;

    public event Action<CallRewardData>? unlockEvent, claimEvent;

    /// <summary>Null while the slot is empty.</summary>
    [Saved] public string? uId { get; private set; }

    [Saved] public string? uNm { get; private set; }

    /// <summary>Loaded and saved, but not used.</summary>
    [Saved] public int uaId { get; private set; }

    [Saved("ms")] public int maxStage { get; private set; }

    /// <summary>
    /// Not saved, unlike uId and uNm, so it is null after loading until a record names this player
    /// again.
    /// </summary>
    public InviteCodeGetUserModel? userModel { get; private set; }

    public void reloadByModel(InviteCodeGetUserModel userModel)
    {
        (this.userModel, uId, maxStage) = (userModel, userModel.UserId, userModel.MaxStage);
        // Only an empty name is replaced, by a made-up one with a number that is drawn again for
        // each such record.
        uNm = userModel.Name is ""
            ? LocalizedUtils.Format("江湖小虾米{0}", FirstNameNumber + IntConvert.toCCRandomIndex(NameNumbers))
            : userModel.Name;
    }

    public bool unlockSlot() => Move(CallSlotStatus.Lock, CallSlotStatus.Unlock, unlockEvent);

    public bool claimSlot() => Move(CallSlotStatus.Unlock, CallSlotStatus.Claim, claimEvent);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["st"] = (int)status;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        // The status that unlockSlot expects of a free slot.
        status = CallSlotStatus.Lock;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (CallSlotStatus)parameters.intValue("st");
    }
}

public enum CallSlotStatus
{
    /// <summary>
    /// These numbers are saved under "st", 3 for a claimed slot, so renumbering them would change
    /// what existing saves mean.
    /// </summary>
    None = 0, Lock = 1, Unlock = 2, Claim = 3,
}
