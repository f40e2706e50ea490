using Game.Guide;

namespace Bake.Checks;

/// <summary>The tutorial names its triggers and steps by class.</summary>
internal sealed class GuideRules : ContentRules
{
    protected override void Check()
    {
        Classes<GuideTrigger>("guide.config.*.trigger.condition.list.*");
        Classes<GuideStep>("guide.config.*.step.*.instanceName");
    }
}
