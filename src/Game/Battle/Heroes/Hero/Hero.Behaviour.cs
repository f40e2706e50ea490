/*
 * Chooses the hero's next state when no player steers him. With a target, he either attacks
 * regardless of danger marks or weighs the attack against a step back, depending on isAIOnlyAtk
 * and the player's setting. Without a target, he only walks out of danger marks. The results go
 * through enterAttackState or the HeroBack state, and startAI must have run before the careful
 * choice, which uses aiIgnoreObj.
 */
namespace Game.Battle;

/// <summary>The hero's automatic behaviour: he attacks his target, and avoids danger marks.</summary>
public partial class Hero
{
    private const float StepBack = 2.15f * 2;

    /// <summary>
    /// Exists between startAI and stopAI, and is filled anew for each decision.
    /// </summary>
    public IgnoreObject? aiIgnoreObj { get; private set; }

    /// <summary>The distance of an automatic step back.</summary>
    public float aiMoveDistance => ins.backMoveRate * StepBack * moveRate;

    public void setNextStateByAI(HealthUnit target)
    {
        // Comes first, so a hero who only attacks needs neither the right category nor the
        // player's setting.
        if (isAIOnlyAtk)
            setNextStateByIgnoreWarnAI(target);
        else if (!DecidesForHimself)
            return;
        else if (mainData.settingData.aiType == AIType.Normal)
            setNextStateByNormalAI(target);
        else
            setNextStateByIgnoreWarnAI(target);
    }

    public void setNextStateNoTargetByAI()
    {
        if (DecidesForHimself)
            setNextStateNoTargetByNormalAI();
    }

    private bool DecidesForHimself => category is HealthUnitCategory.Normal or HealthUnitCategory.AI;

    private void startAI() => aiIgnoreObj = new IgnoreObject { ignoreUnits = [] };

    private void stopAI() => aiIgnoreObj = null;

    private void setNextStateByNormalAI(HealthUnit target)
    {
        aiIgnoreObj!.selectType = battleObject.autoAttackSelectBossFirst ? IgnoreObject.SelectBossFirst : IgnoreObject.SelectNormal;
        var field = battleObject.edge.moveRect;
        var (own, aim) = (groundCenter, target.groundCenter.X);
        // Direction 1 means that the target is to the right or at the same X. A hero who is
        // outside the field on the side away from his target does nothing.
        if (field.X <= own.X && own.X <= aim)
            Decide(1, own.X - field.X);
        else if (aim <= own.X && own.X <= field.Right)
            Decide(-1, field.Right - own.X);

        void Decide(int direction, float roomBehind)
        {
            if (!battleObject.inWarningArea(this))
            {
                // The place where both figures would just touch. With the target at 300, widths of
                // 60 and 40 and direction 1, it is 300 - 50 = 250. If a danger mark covers it, he
                // waits.
                var beside = new Vector2(aim - direction * (target.size.X + size.X) / 2, own.Y);
                if (!battleObject.intersectWarningArea(this, beside, size))
                    enterAttackState(direction, true);
                return;
            }

            if (StepBackIsWorse(direction, roomBehind))
            {
                enterAttackState(direction, true);
                return;
            }

            // He faces the target first, because HeroBack moves him backwards, away from it.
            setDirection(direction);
            stateMachine.TryEnter(State.HeroBack);
        }

        // There may be another foe, another danger mark, or the wall behind him.
        bool StepBackIsWorse(int direction, float roomBehind)
        {
            aiIgnoreObj.ignoreUnits!.Clear();
            aiIgnoreObj.ignoreUnits.Add(target);
            var step = aiMoveDistance;
            // With no other foe behind him, only the wall counts: a step of 100 with 80 of room is
            // worse than attacking.
            if (findFrontTarget(direction, aiIgnoreObj) is not { } behind)
                return step > roomBehind;

            return step > MathF.Abs(own.X - behind.footCenter.X)
                || battleObject.inWarningArea(this, own with { X = own.X - direction * step }, size);
        }
    }

    private void setNextStateByIgnoreWarnAI(HealthUnit target)
    {
        var field = battleObject.edge.moveRect;
        var (own, aim) = (groundCenter.X, target.groundCenter.X);
        // 0 makes enterAttackState keep the direction in which he already looks.
        enterAttackState(own <= aim && field.X <= own ? 1 : own >= aim && own <= field.Right ? -1 : 0, true);
    }

    /// <summary>Moves to the side that is safe after fewer steps; if both are equal, to the one with more room.</summary>
    private void setNextStateNoTargetByNormalAI()
    {
        // A step of 0 would let the loop in StepsToSafety run without end.
        if (aiMoveDistance <= 0 || !battleObject.inWarningArea(this))
            return;

        var field = battleObject.edge.moveRect;
        var (left, right) = (groundCenter.X - field.X, field.Right - groundCenter.X);
        var (stepsLeft, stepsRight) = (StepsToSafety(-1, left), StepsToSafety(1, right));
        // 2 steps left against 1 right goes right; 2 against 2 goes right only if there is more
        // room. If the left has no safe place he goes right, even if the right has none either.
        var goesRight = stepsLeft == 0 || stepsRight > 0 && stepsLeft >= stepsRight && (left < right || stepsLeft > stepsRight);
        setDirection(goesRight ? -1 : 1); // he steps backwards
        stateMachine.TryEnter(State.HeroBack);
    }

    /// <returns>The number of steps; 0 if there is no safe place on that side.</returns>
    private int StepsToSafety(int side, float room)
    {
        var step = aiMoveDistance;
        var own = groundCenter;
        // Only whole steps inside the field count: with a step of 100 and 250 of room, he tries
        // 100 and 200.
        for (var steps = 1; steps * step <= room; steps++)
        {
            if (!battleObject.inWarningArea(this, own with { X = own.X + side * steps * step }, size))
                return steps;
        }

        return 0;
    }
}
