using GQHDUI;

namespace Game.Events;

/// <summary>Before a stage's gems are claimed, each tea break is a try at doubling them.</summary>
public sealed class GQHDGemWindow(KFQDData data, KFQDStageData stageData) : BattleWindow<GQHDGemMainNode, GQHDGemNode>
{
    private const string Orange = "#FF9100";
    private const float EffectScale = 1 / 1.3f;

    protected override void OnInit()
    {
        base.OnInit();
        var most = LocalizedUtils.Format("{0}宝石!", (int)stageData.DoubledReward[0].count);
        var chance = LocalizedUtils.Format("{0}%概率", (int)Math.Round(stageData.config.rate * 100));
        viewNode.descLabel.Text = LocalizedUtils.Format("最高可翻倍至{0}", StringConvert.colorString(most, Orange));
        viewNode.rateLabel.Text = LocalizedUtils.Format("{0}翻倍成功", StringConvert.colorString(chance, Orange));
        viewNode.nextReward.reload(stageData.DoubledReward);
        var tea = Scope.AddAds(AdsScene.SCENE_GQHD_STAGE_DOUBLE, playAdsResult);
        tea.adShow();
        viewNode.adsBtn.Clicked.Add(tea.btnEvent);
        viewNode.confirmBtn.Clicked.Add(Claim);
        Scope.OnRunEnd(educationData, data, CloseBtnEvent);
        reloadView();
    }

    private void reloadView()
    {
        viewNode.isMaxRate.SelectedIndex = stageData.status == KFQDStageStatus.Doubled ? 1 : 0;
        viewNode.curReward.reload(stageData.Reward);
    }

    private void playAdsResult(bool isWatched)
    {
        if (!isWatched)
            return;

        var isDoubled = stageData.checkCanGetExtraReward();
        educationData.saveKFQD();
        reloadView();
        (isDoubled ? viewNode.maxRateAni : viewNode.failAni).Play();
        if (isDoubled)
            UIEffect.Play("eft_ui_20", viewNode.curReward, viewNode.curReward.Size / 2, EffectScale);
    }

    private void Claim()
    {
        if (educationData.ClaimKFQDStage(data, stageData) is not { } given)
            return;

        Redeem(given);
        educationNode.runResourceCollectAnimation(viewNode.curReward);
        CloseBtnEvent();
    }
}
