namespace Game.Core;

partial class CommonDefine
{
    public const string LoadingSFX = "Loading";

    public static readonly string HeroDieSFX = "HeroDie";

    public static readonly string RetreatSFX = "Retreat";

    public static readonly string MonsterAttackSFX = "MonsterAttack";

    public static readonly string HeroAttackSFX = "HeroAttack";

    public static readonly string HeroAttackOverlaySFX = "HeroAttackOverlay";

    public static readonly string HeroAttackOverlayBySwordSFX = "HeroAttackOverlayBySword";

    public static readonly string HeroAttackOverlayByKnifeSFX = "HeroAttackOverlayByKnife";

    public static readonly string HeroAttackOverlayThicknessSFX = "HeroAttackOverlayThickness";

    public static readonly string HitSFX = "Hit";

    public static readonly string HitBySwordAndKnifeSFX = "HitBySwordAndKnife";

    public static readonly string JinzhongzhaobeidaSFX = "Jinzhongzhaobeida";

    public static readonly string JulangdaofaSFX = "Julangdaofa";
}
