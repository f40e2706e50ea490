namespace Game.Battle;

/// <summary>
/// The pedant appears behind the hero and sends his pupils away. For each pupil that is left, he gets a part of a shield.
/// </summary>
public sealed class Foe43Attack2 : FoeAttack
{
    public new Foe43Attack2Config config => (Foe43Attack2Config)base.config;

    public override bool IsHarmful => false;

    public override void prepare() => Perform(ChangeSides());

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        var pupils = enemy.avatarFoes.ToArray;
        foreach (var pupil in pupils)
            pupil.enterLeaveState();
        enemyData.changeShieldByType(enemyData.maxHealth * config.healthRate * pupils.Length, FoeShieldType.Count);
        if (pupils.Length > 0)
            enemy.damageTextObject.addText(LocalizedUtils.Format("增加护盾"), DamageTextType.heal);
    }

    private IEnumerable<AttackStep> ChangeSides()
    {
        var side = -Shots.Side;
        yield return Blink.Vanish(anime: "disappear");
        Blink.MoveTo(new Vector2(Shots.TargetFoot.X + config.range * side, battleObject.edge.moveRect.Center.Y));
        yield return Blink.Appear("appear");
        enemy.resetDirection();
        enemy.playHoldAnime();
        yield return config.stayTime;
        status = FoeAttackStatus.Prepare;
    }
}
