using Engine;

namespace EducationUI;

// TODO: main screen - the titles of stages, in motion
public partial class StageInfoMainNode
{
    public void playBgBeginAction(string stageText, Action? callback, bool isTimeLimitOrBossStage, bool isTimeLimitStage) => callback?.Invoke();

    public void playBgEndAction(Action? callback) => callback?.Invoke();

    public void playFlipAction(Action? callback) => callback?.Invoke();

    public void stopStartAction() { }

    public void stopQuickStartAction() { }

    public void stopBgBeginAction() { }

    public void stopBgEndAction() { }

    public void stopFlipAction() { }

    /// <summary>The stage is won.</summary>
    public void showPassed(string text)
    {
        var label = stageInfoNode.stageLabel;
        label.OutlineWidth = 0;
        label.Color = Color.White;
        label.Text = text;
    }
}
