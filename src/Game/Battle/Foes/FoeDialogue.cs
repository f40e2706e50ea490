/*
 * Plays a list of lines in a cycle that update drives: WaitFor hides the bubble for a line's
 * delay, Speak shows it for the line's duration, and the next WaitFor either goes on or falls
 * asleep after the last line. startDialogue can replace the list at any moment and begins at its
 * first line. Without a bubble, the timing and sounds still run. stop disposes of the bubble, so
 * it has to be the last call.
 */
using System.Numerics;
using EducationUI;
using Engine.Scenes;
using Game.App;
using Game.Core;
using Game.UI;

namespace Game.Battle.Foes;

/// <summary>The words of a foe and the hero's answers, in a bubble over whoever speaks. The fight goes on meanwhile.</summary>
public sealed class FoeDialogue
{
    private const float HeightOverHead = 0.9f;
    private const float BubbleScale = 0.8f;

    private readonly HeroDialogNode1? dialogueNode = HeroDialogNode1.CreateInstance();
    private PhaseTimer timer;

    public FoeDialogue(Foe enemy)
    {
        this.enemy = enemy;
        if (dialogueNode == null)
            return;

        dialogueNode.Scale = new Vector2(BubbleScale);
        dialogueNode.Visible = false;
        enemy.mainNode.battleUINode.dialogNode.AddChild(dialogueNode);
    }

    public Foe enemy { get; }

    /// <summary>One of <see cref="FoeDialogueStatus"/>.</summary>
    public int status { get; private set; } = FoeDialogueStatus.Sleep;

    public List<FoeDialogueEntryConfig> currentDialogue { get; private set; } = [];

    public int currentIndex { get; private set; }

    private FoeDialogueEntryConfig Line => currentDialogue[currentIndex];

    /// <param name="key">The occasion. Where the foe has no words for it, what it says now goes on.</param>
    public void startDialogue(string key, Action? callBack)
    {
        if (enemy.mainData.getFoeDialogueUnitData(enemy)?[key] is { } occasion && occasion.currentDialogue() is { Count: > 0 } lines)
        {
            enemy.mainData.upgradeFoeDialogue(occasion);
            currentDialogue = lines;
            WaitFor(0);
        }

        // Runs at once, with or without words for the occasion; it does not wait until the lines
        // have been spoken.
        callBack?.Invoke();
    }

    public void update(float dt)
    {
        if (status == FoeDialogueStatus.Stay)
            Place();
        // Sleep is checked first, so the timer is only asked while a line is waiting or being
        // spoken.
        if (status == FoeDialogueStatus.Sleep || !timer.Passed(dt))
            return;

        if (status == FoeDialogueStatus.Wait)
            Speak();
        else
            WaitFor(currentIndex + 1);
    }

    public void stop()
    {
        status = FoeDialogueStatus.Sleep;
        dialogueNode?.Dispose();
    }

    private void WaitFor(int line)
    {
        dialogueNode?.Visible = false;
        currentIndex = line;
        // With two lines, WaitFor(2) ends in Sleep. Line must not be read then, because index 2 is
        // past the end of the list.
        status = line < currentDialogue.Count ? FoeDialogueStatus.Wait : FoeDialogueStatus.Sleep;
        if (status == FoeDialogueStatus.Wait)
            timer.Start(Line.delay);
    }

    private void Speak()
    {
        status = FoeDialogueStatus.Stay;
        timer.Start(Line.duration);
        if (!string.IsNullOrEmpty(Line.sfx))
            GameSoundManager.playSFX(Line.sfx, 1);
        dialogueNode?.setDescLabel(LocalizedUtils.StringForKey(Line.desc.getRandomOne() ?? ""));
        dialogueNode?.Visible = true;
        Place();
    }

    private void Place()
    {
        // A speaker without a parent has no layer to convert from, so the bubble stays where it
        // was.
        HealthUnit? speaker = Line.speaker == FoeDialogueSpeaker.Hero ? enemy.battleObject.hero : enemy;
        if (dialogueNode == null || speaker?.parent is not { } layer)
            return;

        // For a speaker 2 units high this point lies 2.9 above its xy, still in the coordinates of
        // its own layer.
        var head = speaker.xy + new Vector2(0, speaker.size.Y + HeightOverHead);
        dialogueNode.Position = UIAction.transformPoint(layer, head, enemy.mainNode.battleUINode);
        if (speaker.isFaceRight)
            dialogueNode.setLeft();
        else
            dialogueNode.setRight();
    }
}

public static class FoeDialogueStatus
{
    /// <summary>Before a line.</summary>
    public const int Wait = 1;

    public const int Stay = 2;
    public const int Sleep = 3;
}
