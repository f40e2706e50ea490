using EducationUI;

namespace Game.Guide;

/// <summary>Shows the step's first text in a bubble of the hero, until the player taps.</summary>
public sealed class HeroDialogueStep : GuideStep
{
    /// <summary>Seconds for which taps are ignored, because they were meant for the battle.</summary>
    private const float delay = 0.5f;

    /// <summary>Seconds for which he waits until what he has gained is no longer told over his head.</summary>
    private const float Patience = 3;

    /// <summary>How far the request to tap reaches into the upper right corner of the bubble. Below it, it would cover his head.</summary>
    private static readonly Vector2 HintInset = new(160, 20);

    private float currentDelay;
    private float silent;
    private HeroDialogNode1? dialogueNode;

    public override void StepProcess()
    {
        base.StepProcess();
        currentDelay = silent = 0;
        dialogueNode = HeroDialogNode1.CreateInstance()!;
        Main.battleUINode.AddChild(dialogueNode);
        Running.Defer(() =>
        {
            dialogueNode.Dispose();
            dialogueNode = null;
        });
        dialogueNode.setDescLabel(LocalizedUtils.StringForKey(config.TextList.FirstOrDefault()?.Text ?? ""));
        dialogueNode.Visible = false;
        Running.Hear(GuideNotification.TouchGuideLayerMaskNotification, _ =>
        {
            if (currentDelay >= delay)
                HandlerStepComplete();
        });
    }

    protected override void ProcessUpdateStatus()
    {
        if (!dialogueNode!.Visible && Main.battleObject.hero is { textObject.visible: true } && silent < Patience)
        {
            silent += Time.UnscaledDelta;
            return;
        }

        dialogueNode.Visible = Layer.tapHint.Visible = true;
        currentDelay += Time.UnscaledDelta;
        FollowHero();
    }

    private void FollowHero()
    {
        if (Main.battleObject.hero is not { parent: { } field } hero)
            return;

        dialogueNode!.Position = UIAction.transformPoint(field, hero.xy + new Vector2(0, hero.size.Y), Main.battleUINode);
        Layer.tapHint.Position = dialogueNode.dialogBg.ConvertTo(
            new Vector2(dialogueNode.dialogBg.Width - HintInset.X, HintInset.Y - Layer.tapHint.Height), Layer);
    }
}
