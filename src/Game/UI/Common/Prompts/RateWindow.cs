/*
 * Lets the player pick one to five stars and acts on the choice when he confirms. Rate offers
 * feedback for three stars or fewer; for more it opens the app's page, or shows a toast if there
 * is no real address.
 */
using RateUI;

namespace Game.UI;

/// <summary>Asks the player, once, how he likes the game.</summary>
public sealed class RateWindow : BattleWindow<RateMainNode, RateNode>
{
    /// <summary>Pages of the controller "status", which begins with one star.</summary>
    private const int FourStars = 3, FiveStars = 4;

    protected override void OnInit()
    {
        base.OnInit();
        // Recorded on opening, not on answering, so the question counts as asked even if he closes
        // it unanswered.
        educationData.setHadPopRateWindow();
        viewNode.titleLabel.Text = LocalizedUtils.StringForKey("只要一个五星好评,\n程序员连夜更不停!");
        viewNode.status.SelectedIndex = FiveStars;
        Button[] stars = [viewNode.star1, viewNode.star2, viewNode.star3, viewNode.star4, viewNode.star5];
        // The index counts from zero, as the pages do: star1 selects page 0 and star5 page 4.
        foreach (var (index, star) in stars.Index())
            star.Clicked.Add(() => viewNode.status.SelectedIndex = index);
        viewNode.rateBtn.Clicked.Add(Rate);
    }

    private static void OfferFeedback() => PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
        LocalizedUtils.StringForKey("意见反馈"), LocalizedUtils.StringForKey("诶？有哪里不满意的地方吗？\n可以给点改进建议吗？"),
        SimpleAlertWindowType.ConfirmBtn, static () => Feedback.MailSupport(),
        okBtnTitle: LocalizedUtils.StringForKey("立即反馈"), cancelBtnTitle: LocalizedUtils.StringForKey("下次一定")));

    private void Rate()
    {
        if (viewNode.status.SelectedIndex < FourStars)
            OfferFeedback();
        else if (Pages.IsReal(UrlUtils.GetAppUrl()))
            Pages.Open(UrlUtils.GetAppUrl());
        else
            Toast.Show("多谢少侠，今晚的灯油有着落了");
        // Hides the window whichever way the choice went.
        HideImmediately();
    }
}
