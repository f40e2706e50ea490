using System.Globalization;
using EducationUI;

namespace Game.Meta;

/// <summary>Shows the rewards for a new level of the hero.</summary>
public sealed class LevelUpRewardWindow(int previousLevel, Action? callback = null)
    : BattleWindow<LevelUpRewardMainNode, LevelUpRewardNode>
{
    /// <summary>For this many seconds taps are ignored: they may still be meant for the battle.</summary>
    private const float DeafFor = 0.8f;

    private float currentDelay;

    public int curLevel { get; init; } = previousLevel + 1;

    public SimpleRewardListConfig reward { get; init; } = [];

    public double internalForce => getInternalForceReward(previousLevel, curLevel);

    public static double getInternalForceReward(int previousLevel, int curLevel) => curLevel - previousLevel;

    public override void Dispose()
    {
        UITimers.Remove(update);
        base.Dispose();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.levelLabel1.Text = previousLevel.ToString(CultureInfo.InvariantCulture);
        viewNode.levelLabel2.Text = curLevel.ToString(CultureInfo.InvariantCulture);
        viewNode.rewardList.FillRewards(reward);
        viewNode.btn.Clicked.Add(OnConfirm);
        UITimers.AddFrame(update);
    }

    protected override void DoShowAnimation()
    {
        Backdrop.Set(0);
        Backdrop.FadeTo(0.9f, 0.5f);
        mainNode.adapterNode.popUpAni.Play(OnShown);
    }

    public override void CloseBtnEvent()
    {
        callback?.Invoke();
        callback = null;
        base.CloseBtnEvent();
    }

    // In real time, because game time stands still under this window.
    private void update() => currentDelay += UITimers.Delta;

    private void OnConfirm()
    {
        if (currentDelay >= DeafFor)
            CloseBtnEvent();
    }
}
