namespace Game.UI;

/// <summary>
/// The badges of the clan details' tabs: lit while a tab lists more than when the player last looked. What has gone since no longer counts as seen.
/// </summary>
partial class RedPointManager
{
    public void reloadClanTrial(ClanData clanData)
    {
        if (clanData.model == null)
            return;

        var listed = clanData.AllyTrials().Count();
        clanData.currentTrialNums = Math.Min(clanData.currentTrialNums, listed);
        getRedPointObj(RedPointKey.ClanTrialTab).isRedPoint = clanData.currentTrialNums < listed;
    }

    public void reloadClanJoin(ClanData clanData)
    {
        if (clanData.Role != UserClanRole.Admin)
            return;

        var listed = clanData.model!.ApplyJoins.Count;
        clanData.currentJoinNums = Math.Min(clanData.currentJoinNums, listed);
        getRedPointObj(RedPointKey.ClanJoinTab).isRedPoint = clanData.currentJoinNums < listed;
    }
}
