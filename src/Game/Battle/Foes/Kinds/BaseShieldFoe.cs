namespace Game.Battle;

/// <summary>A foe that looks different once its shield is broken.</summary>
public class BaseShieldFoe : Foe
{
    private const string Slot = "shield";

    public override bool hasShield => FoeShieldType.HasUI(ins.shieldType) && ins.shield > 0;

    public override string walkAnime => hasShield ? base.walkAnime : "broken_walk";

    public override string holdAnime => hasShield ? base.holdAnime : "broken_hold";

    public override string hurtAnime => hasShield ? base.hurtAnime : "broken_hurt";

    public override string stunAnime => hasShield ? base.stunAnime : "broken_stun";

    public override string hitbackAnime => hasShield ? base.hitbackAnime : "broken_hitback";

    public override string hitflyAnime => hasShield ? base.hitflyAnime : "broken_hitfly1";

    public override string hitflyOverAnime => hasShield ? base.hitflyOverAnime : "broken_hitfly2";

    public override string jump1Anime => hasShield ? base.jump1Anime : "broken_jump1";

    public override string jump2Anime => hasShield ? base.jump2Anime : "broken_jump2";

    protected override void popExtraParts()
    {
        base.popExtraParts();
        ins.changeShieldTypeEvent += ShowShield;
    }

    protected override void pushExtraParts(bool dispose)
    {
        ins.changeShieldTypeEvent -= ShowShield;
        sa?.setAttachment(Slot, Slot); // the figure serves the next foe
        base.pushExtraParts(dispose);
    }

    /// <summary>Shows or removes the shield itself, because some animations have no variant without it.</summary>
    private void ShowShield() => sa?.setAttachment(Slot, hasShield ? Slot : null);
}

/// <summary>A foe with one attack animation with its shield, and another one without.</summary>
public class ShieldFoe : BaseShieldFoe
{
    public override string attackAnime(FoeAttackConfig? config) => hasShield ? "atk" : "broken_atk";
}

/// <summary>A foe that attacks whenever it can reach its target, without waiting for its turn.</summary>
public class FallingShieldFoe : BaseShieldFoe
{
    public override bool canAttack => true;

    public override string attackAnime(FoeAttackConfig? config) => base.attackAnime(config) is { Length: > 0 } name ? name : "atk1";
}
