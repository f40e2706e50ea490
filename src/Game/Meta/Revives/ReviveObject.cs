namespace Game.Meta;

/// <summary>The offer to continue after a defeat. <see cref="ReviveWindow"/> shows its countdown.</summary>
public sealed class ReviveObject : EducationObject
{
    /// <summary>Seconds that the player has to decide.</summary>
    public const float reviveDelay = 10;

    private bool isAnswered;

    /// <summary>One of <see cref="Meta.ReviveType"/>.</summary>
    public ReviveType reviveType { get; set; }

    public float currentReviveDelay { get; private set; }

    /// <summary>Whether the countdown is paused, for a tea break or the shop.</summary>
    public bool pauseTime { get; set; }

    /// <summary>Whether the battle is still waiting for the answer.</summary>
    public bool IsOpen => currentReviveDelay < reviveDelay && !isAnswered
        && battleObject.battleStatus is BattleStatus.Revive or BattleStatus.TimeOutRevive;

    public override void start()
    {
        (pauseTime, currentReviveDelay) = (false, 0);
        battleObject.stageObj.EnterReviveCooldown();
    }

    public override void update(float dt)
    {
        if (pauseTime || !IsOpen)
            return;

        currentReviveDelay += dt;
        if (currentReviveDelay >= reviveDelay)
            onCancelRevive();
    }

    /// <summary>The player has paid.</summary>
    public void Accept()
    {
        Answer(true);
        mainData.onRevive(reviveType);
    }

    /// <summary>The player declines.</summary>
    public void onCancelRevive() => Answer(false);

    private void Answer(bool goOn)
    {
        isAnswered = true;
        if (reviveType == ReviveType.Limit)
            battleObject.triggerAddTime(goOn);
        else
            battleObject.triggerRevive(goOn);
    }
}
