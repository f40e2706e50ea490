using EducationUI;

namespace Game.Battle;

/// <summary>Shows the hero's lines in battle: one at a time, in a bubble over his head.</summary>
public sealed class HeroDialogueObj : EducationObject
{
    /// <summary>The bubble's height over the hero's head, which keeps it clear of his health bar.</summary>
    private const float HeightOverHead = 1;

    private StatusObject<HeroDialogueStatus> statusObj = new();
    private HeroDialogNode1? dialogueNode;
    private Action? callBack;
    private float prepareDelay;

    public Hero hero { get; set; } = null!;

    public string dialogueContent { get; private set; } = "";

    public override void start()
    {
        base.start();
        statusObj = new StatusObject<HeroDialogueStatus> { ignoreSameState = true };
        statusObj.statusActions[HeroDialogueStatus.Sleep] = RunSleep;
        statusObj.statusActions[HeroDialogueStatus.Prepare] = () => statusObj.Clock.Start(prepareDelay);
        statusObj.statusActions[HeroDialogueStatus.Stay] = RunStay;
        statusObj.updateActions[HeroDialogueStatus.Prepare] = dt => statusObj.GoOn(dt, HeroDialogueStatus.Stay);
        statusObj.updateActions[HeroDialogueStatus.Stay] = UpdateStay;
        callBack = null;
        dialogueNode = HeroDialogNode1.CreateInstance();
        if (dialogueNode != null)
            mainNode.battleUINode?.dialogNode.AddChild(dialogueNode);

        statusObj.status = HeroDialogueStatus.Sleep;
    }

    public override void update(float dt)
    {
        base.update(dt);
        statusObj.update(dt);
    }

    public override void stop()
    {
        statusObj.status = HeroDialogueStatus.Sleep;
        dialogueNode?.Dispose();
        dialogueNode = null;
        base.stop();
    }

    /// <summary>Says a line, and cuts short the current one.</summary>
    /// <param name="delay">Seconds before the line appears.</param>
    /// <param name="callBack">Called when the line is over or was cut short.</param>
    public void startDialogue(string sz, float delay = 0, Action? callBack = null)
    {
        statusObj.status = HeroDialogueStatus.Sleep;
        dialogueNode?.setDescLabel(sz);
        dialogueContent = sz;
        this.callBack = callBack;
        prepareDelay = delay;
        statusObj.status = HeroDialogueStatus.Prepare;
    }

    /// <summary>Cuts short the current line, because he says something else in another bubble.</summary>
    public void Hush() => statusObj.status = HeroDialogueStatus.Sleep;

    /// <param name="forceRun">Also moves the bubble while it is hidden.</param>
    /// <param name="updateDirection">Moves the bubble to the side that the hero faces.</param>
    public void updateDialoguePosition(bool forceRun = false, bool updateDirection = false)
    {
        if (dialogueNode == null || !forceRun && !dialogueNode.Visible)
            return;

        if (updateDirection && hero.isFaceRight)
            dialogueNode.setLeft();
        else if (updateDirection)
            dialogueNode.setRight();

        var screen = mainNode.battleUINode;
        var tip = UIAction.transformPoint(hero.parent!, hero.xy + new Vector2(0, hero.size.Y + HeightOverHead), screen);
        dialogueNode.StandOver(tip.X, screen.Width); // he also speaks with his back to the wall
        dialogueNode.Position = tip;
    }

    private void RunSleep()
    {
        dialogueNode?.Visible = false;
        var done = callBack;
        callBack = null;
        done?.Invoke();
    }

    private void RunStay()
    {
        statusObj.Clock.Start(Math.Clamp(0.8f + 0.1f * dialogueContent.Length, 1, 2));
        updateDialoguePosition(true, true);
        Entrance.Of(() => dialogueNode?.Visible = true);
    }

    private void UpdateStay(float dt)
    {
        updateDialoguePosition();
        statusObj.GoOn(dt, HeroDialogueStatus.Sleep);
    }
}

public enum HeroDialogueStatus
{
    Sleep = 1,

    /// <summary>The wait before the line appears.</summary>
    Prepare = 2,

    Stay = 3,
}
