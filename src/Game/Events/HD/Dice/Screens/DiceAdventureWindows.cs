/*
 * Puts the question of a dice board's adventure to the player and then shows what the answer led
 * to. Choosing an option closes the first window and hands the option to its callback, where the
 * board works out the outcome and opens the second. Closing the second calls the board back to
 * apply the effect. Both also hand their close method to OnRunEnd.
 */
using DiceUI;

namespace Game.Events;

/// <summary>The adventure on an event cell. The player has to choose an answer.</summary>
public sealed class DiceAdventureChoseWindow(
    DiceLook look, HDData hdData, StageRewardChoseConfig eventConfig, Action<StageRewardOption> callBack)
    : BattleWindow<DiceAdventureChoseMainNode, DiceAdventureChoseNode>
{
    private bool hasChosen;

    public override bool CanAppQuit => false;

    protected override void OnInit()
    {
        base.OnInit();
        var options = eventConfig.optionList;
        viewNode.sceneLoader.Url = look.Picture(eventConfig.picture ?? "Adventure");
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey(options[0].title2);
        viewNode.descLabel.Text = LocalizedUtils.StringForKey(eventConfig.desc);
        viewNode.btn2.Visible = options.Count > 1;
        // With two options the first button gets options[1] and the second options[0]. With one,
        // the first button gets options[0] and the second is hidden. An empty list would fail
        // here, so the caller checks the count first.
        Offer(viewNode.btn1, options[options.Count > 1 ? 1 : 0]);
        Offer(viewNode.btn2, options[0]);
        Scope.OnRunEnd(educationData, hdData, CloseBtnEvent);
    }

    private void Offer(Button button, StageRewardOption option)
    {
        button.Text = LocalizedUtils.StringForKey(option.desc);
        Scope.On(button.Clicked, () =>
        {
            if (hasChosen)
                return;

            // Set before the callback runs and shared by both buttons, so one window gives at most
            // one answer.
            hasChosen = true;
            CloseBtnEvent();
            callBack(option);
        });
    }
}

/// <summary>The result of the player's answer. However the window closes, the turn goes on.</summary>
public sealed class DiceAdventureResultWindow(
    DiceLook look, HDData hdData, StageRewardOption option, HDEventEffectConfig effect, bool isLucky, Action callBack)
    : BattleWindow<DiceAdventureResultMainNode, DiceAdventureResultNode>
{
    private bool hasClosed;

    /// <summary>The scene of the question; null for the event's usual one.</summary>
    public string? Picture { get; init; }

    public override void CloseWindowDoEvent(Action action)
    {
        // The action is registered before the window closes, and closing goes through the override
        // below, so the turn goes on by this path too.
        addRemovedFromStageEvent(action);
        CloseBtnEvent();
    }

    public override void CloseBtnEvent()
    {
        // The button, the run's end and CloseWindowDoEvent all lead here. The callback applies the
        // effect, so a second pass would apply it twice.
        if (hasClosed)
            return;

        hasClosed = true;
        base.CloseBtnEvent();
        callBack();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.sceneLoader.Url = look.Picture(isLucky ? Picture ?? "Adventure" : "Mishap");
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey(option.title2);
        viewNode.descLabel.Text = LocalizedUtils.StringForKey(option.desc2);
        viewNode.eventNode.reload(look, effect, isOver: false);
        viewNode.btn.Text = LocalizedUtils.StringForKey(option.btnTitle2);
        viewNode.btn.Clicked.Add(CloseBtnEvent);
        Scope.OnRunEnd(educationData, hdData, CloseBtnEvent);
    }
}
