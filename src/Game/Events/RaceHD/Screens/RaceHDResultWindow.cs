using RaceHDUI;

namespace Game.Events;

/// <summary>
/// The final standings of the previous race. Confirming them claims the player's reward, unless it is claimed already.
/// </summary>
public sealed class RaceHDResultWindow : PopupWindow<RaceHDResultMainNode, RaceHDResultNode>
{
    public RaceHDResultWindow(RaceHDData raceHDData)
    {
        this.raceHDData = raceHDData;
        AddPackages("RankUI");
    }

    public RaceHDData raceHDData { get; }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey(raceHDData.name);
        viewNode.confirmBtn.Clicked.Add(claimBtnEvent);

        var ended = educationData.getRaceHDRank(raceHDData.prev.rankId)?.List;
        var own = ended?.List.FirstOrDefault(racer => racer.No == ended.No);
        viewNode.list.reload(educationData, ended?.List ?? []);
        viewNode.myRankNode.Visible = own != null;
        if (own != null)
            viewNode.myRankNode.reload(educationData, own);
    }

    private void claimBtnEvent()
    {
        if (raceHDData.prev.status == RaceHDRankStatus.Close && educationData.raceHDRankClaim(raceHDData) is { } given)
            PopupManager.Instance.ShowWindow(new RewardWindow(given));
        CloseBtnEvent();
    }
}
