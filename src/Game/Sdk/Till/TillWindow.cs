using TillUI;

namespace Game.Sdk;

/// <summary>The till's one sheet: what it is, what it costs in play money, take it or leave it.</summary>
/// <param name="take">Hears the tap at once.</param>
/// <param name="ended">Hears whether he took it, in the frame after the sheet has gone, whatever has closed it.</param>
public sealed class TillWindow(TillProduct product, Action take, Action<bool> ended) : BattleWindow<TillMainNode, TillNode>
{
    private bool isTaken;

    public override BattleWindowPauseType pauseType => BattleWindowPauseType.Always;

    public override void Dispose()
    {
        if (IsDisposed)
            return;

        base.Dispose();
        MainThread.Post(() =>
        {
            ended(isTaken);
            PopupManager.Instance.TriggerPopupOption();
        });
    }

    protected override void OnInit()
    {
        base.OnInit();
        CheckPopup = false; // the goods come before whatever else waits
        viewNode.nameLabel.Text = LocalizedUtils.StringForKey(product.Title);
        viewNode.priceLabel.Text = product.PriceText;
        viewNode.cancelBtn.Clicked.Add(CloseBtnEvent);
        viewNode.takeBtn.Clicked.Add(Take);
    }

    private void Take()
    {
        isTaken = true;
        take();
        CloseBtnEvent();
    }
}
