using EducationUI;

namespace Game.Guide;

/// <summary>Shows the step's first text in a bubble of the hero, until the player taps.</summary>
public sealed class HeroDialogueStep : GuideStep
{
    /// <summary>Seconds for which taps are ignored, because they were meant for the battle.</summary>
    private const float delay = 0.5f;

    private float currentDelay;
    private HeroDialogNode1? dialogueNode;

    public override void StepProcess()
    {
        base.StepProcess();
        currentDelay = 0;
        dialogueNode = HeroDialogNode1.CreateInstance()!;
        Main.battleUINode.AddChild(dialogueNode);
        Running.Defer(dialogueNode.Dispose);
        dialogueNode.setDescLabel(LocalizedUtils.StringForKey(config.TextList.FirstOrDefault()?.Text ?? ""));
        Layer.tapHint.Visible = true;
        Running.Hear(GuideNotification.TouchGuideLayerMaskNotification, _ =>
        {
            if (currentDelay >= delay)
                HandlerStepComplete();
        });
        FollowHero();
    }

    protected override void ProcessUpdateStatus()
    {
        currentDelay += Time.UnscaledDelta;
        FollowHero();
    }

    private void FollowHero()
    {
        if (Main.battleObject.hero is { parent: { } field } hero)
            dialogueNode!.Position = UIAction.transformPoint(field, hero.xy + new Vector2(0, hero.size.Y), Main.battleUINode);
    }
}
