namespace Bake.Checks;

/// <summary>The hero, his looks and the properties that he fights with.</summary>
internal sealed class HeroRules : ContentRules
{
    protected override void Check()
    {
        Link("skin.config.*.attack.melee", "bullet.melee");
        Link("skin.config.*.attack.bullet", "bullet.config");
        Link("skin.config.*.basic.effect", "skinOther.config");
        Link("hero.config.*.basic.skin", "skin.config");
        Need("hero.config.1.suit.2", "unitAnime.hero.1", "unitOther.hero.1.height", "battleProperty.config.*.calculate");
    }
}
