/*
 * Offers a gem reward that can be multiplied before it is claimed. The ads button leads to
 * playAdsResult, which lets educationData roll for the next multiplier and plays the animation for
 * failure, success or the last step. The two success animations redraw the amounts through their
 * "start" hook, so the new numbers appear with the animation and not before it. Claim takes the
 * reward at its current multiplier and closes the window.
 */
using PaidHDUI;

namespace Game.Events;

/// <summary>A gift of gems that each tea break may double, until the player claims it.</summary>
public sealed class HDPaidGemWindow(HDPaidRewardData rewardData, HDData hdData) : BattleWindow<HDPaidGemMainNode, HDPaidGemNode>
{
    private const float EffectScale = 1 / 1.3f;

    protected override void OnInit()
    {
        base.OnInit();
        var adsUtils = Scope.AddAds(AdsScene.SCENE_PAIDHD, playAdsResult);
        adsUtils.adShow();
        viewNode.adsBtn.Clicked.Add(() => adsUtils.btnEvent());
        viewNode.confirmBtn.Clicked.Add(Claim);
        viewNode.successAni.SetHook("start", ShowDoubled);
        viewNode.maxRateAni.SetHook("start", ShowDoubled);
        Scope.OnRunEnd(educationData, hdData, CloseBtnEvent);
        reloadView();
    }

    private void reloadView()
    {
        viewNode.isMaxRate.SelectedIndex = rewardData.probabilityOver ? 1 : 0;
        viewNode.curReward.reload(rewardData.reward);
        viewNode.nextReward.reload(rewardData.reward * 2);
        // The chance is a fraction, so 0.35 is shown as 35%. Once no step is left, probability is
        // 0.
        var chance = LocalizedUtils.Format("{0}%概率", MathF.Round(rewardData.probability * 100));
        viewNode.rateLabel.Text = LocalizedUtils.Format("{0}翻倍成功", StringConvert.colorString(chance, "#FF9100"));
    }

    private void playAdsResult(bool result)
    {
        if (!result)
            return;

        // The roll has already moved probabilityIndex when probabilityOver is read. With two
        // steps, the first success leaves the index at 1 and plays successAni; the second makes it
        // 2 and plays maxRateAni.
        var isDoubled = educationData.addProbabilityResult(rewardData);
        (!isDoubled ? viewNode.failAni : rewardData.probabilityOver ? viewNode.maxRateAni : viewNode.successAni).Play();
    }

    private void ShowDoubled()
    {
        reloadView();
        UIEffect.Play("eft_ui_20", viewNode.curReward, viewNode.curReward.Size / 2, EffectScale);
    }

    private void Claim()
    {
        // Null unless the status is Complete, so a second click gives nothing.
        if (educationData.claimPaidReward(rewardData, hdData) is not { } given)
            return;

        Redeem(given);
        reloadView(); // a doubling may still be playing
        educationNode.runResourceCollectAnimation(viewNode.curReward);
        CloseBtnEvent();
    }
}
