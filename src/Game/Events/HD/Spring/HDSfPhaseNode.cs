using EducationUI;

namespace HDUI;

/// <summary>A saying on its banner. Once it is complete, the player can share it, which claims its reward.</summary>
public sealed partial class HDSfPhaseNode
{
    private const float WordDelay = 0.5f, StatusDelay = 1.7f;

    private EducationNode educationNode = null!;
    private HDSfPhaseData phaseData = null!;

    public void reload(EducationNode educationNode, HDSfPhaseData phaseData)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.phaseData) = (educationNode, phaseData);
        rewardNode.Visible = phaseData.reward != null;
        rewardNode.reload(phaseData.reward?.reward);
        Scope.On(claimBtn.Clicked, Share);
        Scope.Listen(phaseData, it => it.claimEvent += _ => ShowStatus());
        wordList.Fill(phaseData.wordList, static (HDSfWordNode node, HDSfWordData word) => node.reload(word));
        ShowStatus();
    }

    /// <summary>Shows the result of a draw: first the new word lights up, then the whole saying.</summary>
    public void reloadStatus()
    {
        Scope.After(WordDelay, () =>
        {
            foreach (var (index, word) in phaseData.wordList.Index())
                ((HDSfWordNode)wordList.GetItem(index)!).CatchUp(word);
        });
        if (status.SelectedIndex != (int)phaseData.status)
            Scope.After(StatusDelay, ShowStatus);
    }

    private void ShowStatus() => status.SelectedIndex = (int)phaseData.status;

    private void Share()
    {
        if (phaseData.status == HDSfPhaseDataStatus.Locked)
            Toast.Show("需要集齐所有字符才能领取哦!");
        else
            PopupManager.Instance.ShowWindow(new HDSfShareWindow(phaseData, Claim));
    }

    private void Claim()
    {
        if (phaseData.status != HDSfPhaseDataStatus.Unlocked)
            return;

        var hub = educationNode.mainData;
        hub.claimHDSfPhaseReward(phaseData);
        if (phaseData.reward is { } prize)
            educationNode.onClaimReward(hub.GiveOfEvent(phaseData.parent.parent, prize.reward));
    }
}

/// <summary>A word on a square of paper, lit or dark.</summary>
public sealed partial class HDSfWordNode
{
    public void reload(HDSfWordConfig wordConfig) =>
        (Text, isLocked.SelectedIndex) = (LocalizedUtils.StringForKey(wordConfig.desc), 0);

    public void reload(HDSfWordData wordData)
    {
        reload(wordData.config);
        isLocked.SelectedIndex = wordData.unlocked ? 0 : 1;
    }

    public void CatchUp(HDSfWordData wordData)
    {
        if (wordData.unlocked && isLocked.SelectedIndex == 1)
            switchAni.Play();
        reload(wordData);
    }
}
