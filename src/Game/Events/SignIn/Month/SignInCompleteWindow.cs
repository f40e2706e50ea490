/*
 * Takes gems or a watched ad as the price of a missed day, then signs it through callBack. Both
 * ways meet in playAdsResult, which ends the window before it signs. The window also ends by
 * itself when the month is reset or the day stops being missed.
 */
using CommonUI;
using SignInUI;

namespace Game.Events;

/// <summary>Makes up a missed day, for gems or a tea break.</summary>
/// <param name="callBack">Signs the day.</param>
public sealed class SignInCompleteWindow(SignInRewardData rewardData, Action callBack)
    : BattleWindow<SignInCompleteMainNode, SignInCompleteNode>
{
    /// <summary>
    /// Set by End and never cleared, so a tap or an ad result that arrives after the end neither
    /// costs gems nor signs the day.
    /// </summary>
    private bool isDone;

    public override int showResource => Resource.Gem;

    private SignInDataRoot Root => educationData.signInDataRoot!;

    private bool CanPay => Root.config.completeCost <= educationData.resourceShowCount(Resource.Gem);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.isPaid.SelectedIndex = Root.cycle.paid ? 1 : 0;
        viewNode.descLabel.Text = LocalizedUtils.Format("您将对{0}月{1}日的奖励进行补签\n补签后可获得以下奖励:", Root.cycle.month, rewardData.id);
        viewNode.list.Fill(rewardData.config.reward, static (ItemNode item, SimpleRewardConfig one) =>
        {
            item.reload(one);
            item.hideName.SelectedIndex = 0;
        });
        viewNode.completeBtn.resourceLabel.Text = ObjectConvert.toMPString(Root.config.completeCost);
        Scope.BindResource(Resource.Gem, () => viewNode.completeBtn.isEnough.SelectedIndex = CanPay ? 1 : 0);
        viewNode.completeBtn.Clicked.Add(onClickBtn);
        viewNode.adsBtn.Clicked.Add(Scope.AddAds(AdsScene.SCENE_SIGN_IN, playAdsResult).btnEvent);
        // setNextSignIn resets the cycle that has ended, which is the one bound here, even if the
        // root holds another by then.
        Scope.Listen(Root.cycle, it => it.resetEvent += End);
        Scope.Listen(Root.currData, it => it.changeCurrRewardDataEvent += () =>
        {
            // If dayOfMonth falls from 12 to 11, day 11 is no longer missed and the window ends,
            // while day 10 stays open.
            if (!it.IsMissed(rewardData))
                End(); // the clock was set back, and the day can't be signed any more
        });
    }

    private void onClickBtn()
    {
        if (isDone || !SignInCellNode.IsConnected())
            return;

        if (!CanPay)
        {
            educationNode.ResourceNotEnough(Resource.Gem);
            return;
        }

        educationData.costResource(Resource.Gem, Root.config.completeCost);
        playAdsResult(true);
    }

    private void playAdsResult(bool ok)
    {
        if (!ok || isDone)
            return;

        End();
        callBack();
    }

    private void End()
    {
        isDone = true;
        CloseBtnEvent();
    }
}
