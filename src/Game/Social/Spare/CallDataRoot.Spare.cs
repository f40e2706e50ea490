namespace Game.Social;

partial class CallDataRoot
{
    public bool canClaimReward => getUserList.Concat(setUserList).Any(static slot => slot.status == CallSlotStatus.Unlock);

    public int testNextRefreshCallId()
    {
        var themes = config.configList;
        currCon = themes[(themes.FindIndex(theme => theme.id == currId) + 1) % themes.Count];
        return currId;
    }
}
