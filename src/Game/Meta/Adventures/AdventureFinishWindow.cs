/*
 * Both buttons and the idle timer end in Answer, which releases the battle, closes the window and
 * then runs the chosen callback.
 */
using AdventureUI;

namespace Game.Meta;

/// <summary>A question with two answers; the texts must be translated already. Declines after 15 idle seconds.</summary>
public sealed class AdventureFinishWindow(string desc, string okTitle, string cancelTitle, Action? okCallback, Action? cancelCallback)
    : AdventureWindow<AdventureChoseMainNode>
{
    private const float Patience = 15;

    public override bool CanAppQuit => false;

    protected override void OnInit()
    {
        base.OnInit();
        var view = mainNode.adapterNode.mainNode;
        (view.descLabel.Text, view.btn1.Text, view.btn2.Text) = (desc, okTitle, cancelTitle);
        view.btn1.Clicked.Add(okBtnEvent);
        view.btn2.Clicked.Add(cancelBtnEvent);
        TouchBegan.Add(WaitForAnswer);
        WaitForAnswer();
    }

    /// <summary>
    /// A touch starts the wait over: after a touch at second 10, the window declines at second 25.
    /// </summary>
    private void WaitForAnswer() => Scope.Fresh("idle").After(Patience, cancelBtnEvent);

    private void okBtnEvent() => Answer(okCallback);

    private void cancelBtnEvent() => Answer(cancelCallback);

    private void Answer(Action? callback)
    {
        // The timer goes first, so that it can't decline once a button has answered.
        Scope.Drop("idle");
        Block(false);
        CloseBtnEvent();
        callback?.Invoke();
    }
}
