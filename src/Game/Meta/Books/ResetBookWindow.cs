using TrainingUI;

namespace Game.Meta;

/// <summary>Shows the refund of a reset. A reset is free once per cooldown; in between it costs a tea break.</summary>
/// <param name="succCallback">Carries out the reset.</param>
public sealed class ResetBookWindow(SimpleRewardListConfig reward, Action succCallback, ResetBookType type = ResetBookType.Normal)
    : BattleWindow<ResetBookMainNode, ResetBookNode>
{
    private AdsUtils adsUtils = null!;

    private int EnergyId => type == ResetBookType.Sect ? Energy.SectBookReset : Energy.BookReset;

    private EnergyBasicData Charge => educationData.energyBasicData(EnergyId)!;

    private bool IsFree => Charge.currentShowCount >= Charge.limitCount;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.type.SelectedIndex = (int)type;
        adsUtils = Scope.AddAds(type == ResetBookType.Sect ? AdsScene.SCENE_SECT_BOOK_RESET : AdsScene.SCENE_BOOK_RESET, doResetEvent);
        adsUtils.adShow();
        viewNode.rewardList.FillRewards(reward.rewardList);
        viewNode.btn.Clicked.Add(onClickBtn);
        viewNode.teaBtn.Clicked.Add(onClickBtn);
        Scope.Listen(Charge, it =>
        {
            it.onRefreshUpdateEvent += ShowCooldown;
            it.onChangeCountEvent += ShowCooldown;
        });
        ShowCooldown();
    }

    private void ShowCooldown()
    {
        viewNode.inCooldown.SelectedIndex = IsFree ? 0 : 1;
        // Right after a charge is spent its timer isn't set yet, so the full time is shown.
        var seconds = Charge.refreshTargetTime == 0 ? Charge.refreshTime : Charge.refreshRemainTime;
        viewNode.timeLabel.Text = LocalizedUtils.Format("冷却中 {0}", DateTimeFormatter.ClockHour.GetFormatString(seconds));
    }

    private void onClickBtn()
    {
        if (!IsFree)
        {
            adsUtils.btnEvent();
            return;
        }

        educationData.costEnergy(EnergyId, 1);
        doResetEvent(true);
    }

    private void doResetEvent(bool result)
    {
        if (!result)
            return;

        succCallback();
        CloseBtnEvent();
    }
}

public enum ResetBookType
{
    Normal = 0,
    Sect = 1,
}
