/*
 * Shows the outcome of a story and lets the battle go on when the player dismisses it. The button
 * and CloseWindowDoEvent both pass through onClickAction, so the callback runs either way, before
 * the window closes.
 */
using AdventureUI;

namespace Game.Meta;

/// <summary>Shows the result of an answer. The back key works like the button.</summary>
public sealed class AdventureResultWindow(string desc, string title, string btnTitle, Action? callBack = null)
    : AdventureWindow<AdventureResultMainNode>
{
    /// <summary>That of the question's <see cref="StageRewardChoseConfig"/>.</summary>
    public string? Picture { get; init; }

    public override void CloseWindowDoEvent(Action action)
    {
        // Must be registered before onClickAction, which already starts the closing that the
        // action waits for.
        addRemovedFromStageEvent(action);
        onClickAction();
    }

    protected override void OnInit()
    {
        base.OnInit();
        var view = mainNode.adapterNode.mainNode;
        ShowScene(view.scene, Picture);
        view.bgLabel.Text = LocalizedUtils.StringForKey(title);
        view.descLabel.Text = LocalizedUtils.StringForKey(desc);
        view.btn.Text = LocalizedUtils.StringForKey(btnTitle);
        view.btn.Clicked.Add(onClickAction);
    }

    private void onClickAction()
    {
        Block(false);
        callBack?.Invoke();
        CloseBtnEvent();
    }
}
