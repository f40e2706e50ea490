namespace Game.UI;

/// <summary>The badges of the clan details' tabs: lit while a tab lists more than when the player last looked.</summary>
partial class RedPointManager
{
    public void reloadClanTrial(ClanData clanData)
    {
        if (clanData.model != null)
            getRedPointObj(RedPointKey.ClanTrialTab).isRedPoint = clanData.currentTrialNums < clanData.AllyTrials().Count();
    }

    public void reloadClanJoin(ClanData clanData)
    {
        if (clanData.Role == UserClanRole.Admin)
            getRedPointObj(RedPointKey.ClanJoinTab).isRedPoint = clanData.currentJoinNums < clanData.model!.ApplyJoins.Count;
    }
}
