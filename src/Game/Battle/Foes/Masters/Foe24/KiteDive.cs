namespace Game.Battle;

/// <summary>
/// The kite flyer's way down from the air, and the dust that it raises. The events of the animation "atk7" move him.
/// </summary>
public sealed class KiteDive(FoeBaseAttack attack)
{
    private const float FallTime = 0.1f;
    private const float DustScale = 2;

    private SkeletonAnimation? _sa;

    private Foe Enemy => attack.enemy;

    public static void Descend(Foe foe, float seconds) =>
        INodeAction.moveYTo(foe.foeNode, foe.groundCenter.Y, seconds).Ease = Ease.OutQuint;

    /// <returns>Seconds that the dive takes.</returns>
    public float Begin()
    {
        _sa = Enemy.battleScene.bulletNode.PutFigure("enemy24", Enemy.groundCenter, SortingLayer.UnitEffect);
        _sa?.scale = DustScale;
        if (Enemy is Npc)
            _sa?.setAlpha(Npc.Paleness);
        _sa?.setAnimation("atk8", false);
        return Enemy.playAnime("atk7", false);
    }

    public void Follow(AnimationEvent happened)
    {
        if (happened.Name == "atk.move.start")
        {
            Descend(Enemy, FallTime);
        }
        else if (happened.Name == "atk.move.stop")
        {
            // The descent runs in real time. In a battle that is sped up it isn't over yet, so it is ended here.
            INodeAction.stopAllActions(Enemy.foeNode);
            Enemy.footCenter = Enemy.groundCenter;
            Enemy.xyType = UnitXYType.Ground;
            Enemy.hiddenByState = false;
            GameSoundManager.playSFX("SkillSlam", 1);
        }
    }

    /// <returns>Whether it hit the target.</returns>
    public bool Strike()
    {
        if (attack.attackTarget is not { } target || !Enemy.inAttackRange(target, attack.enemyData.atkSkillObj.damageRange / 2))
            return false;

        attack.hurtAttackTarget(target);
        return true;
    }

    /// <returns>Seconds until the foe stands again.</returns>
    public float Recover()
    {
        Enemy.hideUIByState = false;
        return Enemy.playAnime("turn", false);
    }

    public void End() => INodeChild.removeFromParent(ref _sa);
}
