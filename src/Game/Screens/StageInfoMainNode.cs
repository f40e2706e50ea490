using Engine;

namespace EducationUI;

// TODO: main screen - the titles of stages, in motion
public partial class StageInfoMainNode
{
    /// <summary>Announces a stage.</summary>
    /// <param name="fontSize">-1 for the usual one.</param>
    public void playStartAction(string text, Action? callback, bool isBossStage = false, bool isTimeLimitStage = true, float fontSize = -1)
    {
        stageInfoNode.stageLabel.Text = text;
        callback?.Invoke();
    }

    /// <summary>Goes from the stage before to the next one.</summary>
    /// <param name="changeCallback">The title changes.</param>
    public void playQuickStartAction(
        string stageText, bool isTimeLimitOrBossStage, bool isTimeLimitStage, Action? changeCallback, Action? endCallback, float fontSize = -1)
    {
        stageInfoNode.stageLabel.Text = stageText;
        changeCallback?.Invoke();
        endCallback?.Invoke();
    }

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
