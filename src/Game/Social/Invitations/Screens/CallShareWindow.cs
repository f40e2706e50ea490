/*
 * Fills a card once, on opening, with the player's name, manual and code, and passes that card to
 * the sharing helper when the button is clicked. ShowManual is static because CallWindow fills its
 * own manual page with it.
 */
using CallUI;

namespace Game.Social;

/// <summary>The player's manual and code as a picture for sharing.</summary>
public sealed class CallShareWindow : BattleWindow<CallShareMainNode, CallShareNode>
{
    private readonly CallForm form;

    public CallShareWindow(CallForm form)
    {
        this.form = form;
        AddPackages(form.Package);
    }

    internal static void ShowManual(CallForm form, TextField owner, TextField title, TextField promise, Loader book)
    {
        owner.Text = LocalizedUtils.Format("大侠{0}", Markup.Escape(form.Root.name ?? ""));
        // Without a manual only the owner's name is set, and the title, promise and book keep what
        // they had.
        if (form.Root.currCon is not { } manual)
            return;

        (title.Text, promise.Text) = (LocalizedUtils.StringForKey(manual.cname), LocalizedUtils.StringForKey(manual.desc));
        book.Url = form.Picture($"Book{manual.iconId}");
    }

    protected override void OnInit()
    {
        base.OnInit();
        var card = viewNode.card;
        ShowManual(form, card.nameLabel, card.bookLabel, card.descLabel, card.bookIconNode);
        card.kind.SelectedPage = form.Key;
        card.bg.Url = form.Picture("Scene");
        (card.codeLabel1.Text, card.codeLabel2.Text) = (LocalizedUtils.StringForKey("秘籍编号:"), form.Root.code ?? "");
        viewNode.okBtn.Clicked.Add(shareBtnEvent);
    }

    /// <summary>
    /// Passes the card alone, so the window's button is not part of what is shared.
    /// </summary>
    private void shareBtnEvent() => ShareScreenshotsTextHelper.Share(viewNode.card);
}
