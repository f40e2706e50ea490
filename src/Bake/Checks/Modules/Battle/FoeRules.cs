using Game.Battle;
using Game.Core;

namespace Bake.Checks;

/// <summary>Foes and allies: their bodies, the classes that play their roles, what they shoot and whom they call.</summary>
internal sealed class FoeRules : ContentRules
{
    protected override void Check()
    {
        foreach (var kind in (string[])["foe", "npc"])
        {
            Link($"{kind}.config.*.basic.property", $"{kind}Property.config");
            Link($"{kind}.config.*.*.bullet", "bullet.config");
            Link($"{kind}.config.*.*.bullet.*", "bullet.config");
            Link($"{kind}Property.config.*.category", $"{kind}Category.config");
            Classes<Foe>($"{kind}Property.config.*.class");
            Classes<State>($"{kind}Category.config.*.state.*");
            Classes<NSObject>($"{kind}Category.config.*.config.*");
        }

        Link("foe.config.*.*.summon.foe.*.id", "foe.config");
        Link("foeProperty.basic.?", "foeProperty.config");
        Link("foeProperty.config.?", "foeProperty.basic");
    }
}
