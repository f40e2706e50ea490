namespace Game.Battle;

/// <summary>The kite flyer's dive. The ground is marked from the beginning of his leap.</summary>
public sealed class Foe24Attack3 : Foe24BaseAttack3
{
    private const float DiveWarningTime = 1.2f;

    protected override void OnLeap(float seconds)
    {
        warningObject.followVec = enemy.groundCenter;
        warningObject.showWarning(seconds + DiveWarningTime, attackRange, UnitWarningFollowType.Position);
    }
}
