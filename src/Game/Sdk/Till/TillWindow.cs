using TillUI;

namespace Game.Sdk;

/// <summary>The till's only window: the product, its price in play money, and the choice to take or leave it.</summary>
/// <param name="take">Called at once when the player takes it.</param>
/// <param name="ended">Gets whether he took it, in the frame after the window has closed for any reason.</param>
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
        GameSoundManager.playSFX("Stamp");
        take();
        CloseBtnEvent();
    }
}
