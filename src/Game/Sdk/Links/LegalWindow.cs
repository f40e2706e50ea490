using LegalUI;

namespace Game.Sdk;

/// <summary>Shows the privacy policy, the terms of use or the terms of cards.</summary>
/// <param name="page">The key of its text in content/texts/services.json; the title's key ends in "Title".</param>
public sealed class LegalWindow(string page) : PopupWindow<LegalMainNode, LegalNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey(page + "Title");
        viewNode.page.bodyLabel.Text = LocalizedUtils.Format(page, Markup.Escape(Folders.PersistentPath));
    }
}
