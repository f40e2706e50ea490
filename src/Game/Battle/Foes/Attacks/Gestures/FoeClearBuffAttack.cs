namespace Game.Battle;

/// <summary>The foe removes marks and damage over time from itself, and gets no new ones meanwhile.</summary>
public class FoeClearBuffAttack : FoeBaseGestureAttack
{
    private const string Anime = "clear";

    /// <summary>Seconds that this takes when the skeleton has no animation for it.</summary>
    private const float UsualTime = 1;

    /// <summary>Foes above this height get a taller light effect.</summary>
    private const float Tall = 3;

    public override bool needAttackObject => true;

    public override void WillExit(State? next, bool disposed)
    {
        enemy.ignoreBuffObj.result = false;
        base.WillExit(next, disposed);
    }

    public override void eventAtkTrigger()
    {
        enemy.parentNode.PutFigure("eft_skill_81", enemy.footCenter, SortingLayer.UnitEffect)
            ?.runRemoveActionByAnimationAsINode(enemy.size.Y > Tall ? "skill2" : "skill1");
        Clear();
    }

    protected override float runStayAction()
    {
        enemy.ignoreBuffObj.result = true;
        enemy.timeScaleRate = 1;
        enemy.disableHitFlyByState = true;
        enemy.resetDirection();
        if (enemy.checkSaAnimeByKey(enemy.getAnimeString(Anime)))
            return enemy.playAnime(Anime, false);

        enemy.playHoldAnime();
        Clear();
        return UsualTime;
    }

    private void Clear() => enemy.clearBuff(enemy.difficultyClearRate, anime: true);
}
