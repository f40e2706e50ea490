using EducationUI;

namespace Game.Battle;

/// <summary>
/// Shows a foe's words and the hero's answers in a bubble over the speaker, and the narrator's in a window. With
/// <c>stopHeroMove</c>, hero and foe leave each other alone until the end, and the stage's clock stands still. Everything closes
/// by itself, without the player.
/// </summary>
public sealed class FoeDialogue
{
    private const float HeightOverHead = 0.9f;

    /// <summary>Seconds for which the narrator's whole line waits for a tap.</summary>
    private const float NarratorWaits = 1.5f;

    /// <summary>Distance between hero and foe while they talk, so that both can be seen: bosses have large props.</summary>
    private const float TalkingGap = 2.1f;

    private const float StepBackSpeed = 5;

    private readonly HeroDialogNode1? dialogueNode = HeroDialogNode1.CreateInstance();
    private readonly PhaseClock timer = new();
    private BossDialogueWindow? narrator;
    private Hero? listener;
    private bool hasFallen;

    public FoeDialogue(Foe enemy)
    {
        this.enemy = enemy;
        if (dialogueNode == null)
            return;

        dialogueNode.Visible = false;
        enemy.mainNode.battleUINode.dialogNode.AddChild(dialogueNode);
    }

    public Foe enemy { get; }

    public FoeDialogueStatus status { get; private set; } = FoeDialogueStatus.Sleep;

    public List<FoeDialogueEntryConfig> currentDialogue { get; private set; } = [];

    public int currentIndex { get; private set; }

    /// <summary>One of <see cref="FoeDialogueSpeaker"/>; null between two lines.</summary>
    public string? currentSpeaker => status == FoeDialogueStatus.Stay ? Line.speaker : null;

    /// <summary>The narrator's window is open.</summary>
    public bool dialogueWindowPop => narrator?.Parent != null;

    /// <summary>The hero and the foe leave each other alone until all is said.</summary>
    public bool stopHeroMove => listener != null;

    private FoeDialogueEntryConfig Line => currentDialogue[currentIndex];

    /// <param name="key">One of <see cref="FoeDialogueKey"/>. If the foe has no words for it, the current dialogue goes on.</param>
    /// <param name="callBack">Called at once: the foe's states don't wait for the end of the dialogue.</param>
    public void startDialogue(string key, Action? callBack)
    {
        if (enemy.mainData.getFoeDialogueUnitData(enemy)?[key] is { } occasion && occasion.currentDialogue() is { Count: > 0 } lines)
        {
            enemy.mainData.upgradeFoeDialogue(occasion);
            hasFallen = key == FoeDialogueKey.Dead;

            // Some occasions come at once after another, whose words must not get lost: "afterShow" after "show".
            if (status == FoeDialogueStatus.Wait && currentIndex == 0)
            {
                currentDialogue = [.. currentDialogue, .. lines];
            }
            else
            {
                Sleep();
                currentDialogue = lines;
            }

            if (occasion.stopHeroMove)
                HoldFight();
            WaitFor(0);
        }

        callBack?.Invoke();
    }

    public void update(float dt)
    {
        if (dialogueNode is { Visible: true })
        {
            // The announcement of a defeat covers the bubble, and shows the winner's words itself.
            if (currentSpeaker == FoeDialogueSpeaker.Boss && enemy.IsNamed
                && enemy.mainNode.battleUINode.Quote(enemy.foeConfig.basic.displayName!, dialogueNode.dialogLabel.Text))
                dialogueNode.Visible = false;
            else
                Place(dialogueNode);
        }

        if (listener is { nodeExist: true })
        {
            KeepShadow();
            StepBack(listener, dt);
        }

        if (status == FoeDialogueStatus.Sleep || dialogueWindowPop || !timer.Passed(dt))
            return;

        if (status == FoeDialogueStatus.Wait)
            Speak();
        else
            WaitFor(currentIndex + 1);
    }

    /// <summary>Ends the dialogue because the foe is gone. The last words of one who fell stay until they are read.</summary>
    public void stop()
    {
        if (dialogueNode is { Visible: true } && hasFallen && enemy.otherData.statDeath)
        {
            dialogueNode.LeaveToSoul();
            UIAction.runRemoveAction(dialogueNode, timer.Length - timer.Elapsed);
        }
        else
        {
            dialogueNode?.Dispose();
        }

        Sleep();
    }

    private void WaitFor(int line)
    {
        dialogueNode?.Visible = false;
        currentIndex = line;
        if (line >= currentDialogue.Count)
        {
            Sleep();
            return;
        }

        status = FoeDialogueStatus.Wait;
        timer.Start(Line.delay);
    }

    private void Speak()
    {
        status = FoeDialogueStatus.Stay;
        timer.Start(Line.duration);
        if (!string.IsNullOrEmpty(Line.sfx))
            GameSoundManager.playSFX(Line.sfx, 1);

        var words = Line.desc.getRandomOne() ?? "";
        if (Line.speaker == FoeDialogueSpeaker.Background)
        {
            Narrate(words);
        }
        else if (dialogueNode != null)
        {
            if (Line.speaker == FoeDialogueSpeaker.Hero)
                enemy.battleObject.hero?.dialogueObj?.Hush();
            dialogueNode.setDescLabel(LocalizedUtils.StringForKey(words));
            Entrance.Of(() => dialogueNode.Visible = true);
            Place(dialogueNode);
        }
    }

    /// <summary>Shows the narrator's window, unless another window is open.</summary>
    private void Narrate(string words)
    {
        if (PopupManager.Instance.GetTopWindow() != null)
            return;

        narrator = new BossDialogueWindow(null, words) { autoCloseTime = NarratorWaits };
        narrator.removedFromStageEvent += () => narrator = null; // the foe may live on for long
        PopupManager.Instance.ShowWindow(narrator);
    }

    private void HoldFight()
    {
        if (listener != null || enemy.battleObject.hero is not { } hero)
            return;

        listener = hero;
        hero.moveRate = 0;
        enemy.battleObject.pauseTimingCount++;
        enemy.hiddenCount++; // out of the hero's reach, but in plain sight
        KeepShadow();
    }

    private void StepBack(Hero hero, float dt)
    {
        var way = hero.footCenter.X - enemy.footCenter.X;
        var missing = (hero.size.X + enemy.size.X) / 2 + TalkingGap - MathF.Abs(way);
        if (missing > 0)
            hero.movePosition(hero.footCenter + new Vector2(MathF.CopySign(Math.Min(missing, StepBackSpeed * dt), way), 0));
    }

    /// <summary>Hidden foes have no shadow. A foe that is hidden only because it talks keeps its own.</summary>
    private void KeepShadow() => enemy.shadowSprite?.visible = enemy is { visible: true, hiddenCount: 1 };

    private void Sleep()
    {
        status = FoeDialogueStatus.Sleep;
        if (listener == null)
            return;

        listener.moveRate = 1;
        listener = null;
        enemy.battleObject.pauseTimingCount--;
        enemy.hiddenCount--;
    }

    /// <summary>Places the bubble: the foe's above its name, the hero's away from the foe.</summary>
    private void Place(HeroDialogNode1 bubble)
    {
        HealthUnit? speaker = Line.speaker == FoeDialogueSpeaker.Hero ? enemy.battleObject.hero : enemy;
        if (speaker?.parent is not { } layer)
            return;

        var screen = enemy.mainNode.battleUINode;
        var tip = UIAction.transformPoint(layer, speaker.xy + new Vector2(0, speaker.size.Y + HeightOverHead), screen);
        if (speaker.isFaceRight)
            bubble.setLeft();
        else
            bubble.setRight();

        if (speaker != enemy)
            bubble.Lean(toTheLeft: speaker.xy.X < enemy.xy.X, tip.X, screen.Width);
        else if (enemy.foeNode.nameLabel is { Visible: true } name)
            tip.Y = Math.Min(tip.Y, enemy.getHeadXY(screen, new Vector2(0, enemy.NameHeight + name.Height)).Y);

        // Who jumps takes the bubble along on his head.
        if (speaker == enemy)
        {
            var chest = UIAction.transformPoint(layer, speaker.xy + new Vector2(0, speaker.size.Y / 2), screen);
            tip.Y += Math.Min(0, enemy.getHurtXY(screen).Y - chest.Y + (chest.Y - tip.Y) / 2);
        }

        // A foe may speak while it is still walking in, or fall at the edge.
        if (speaker == enemy)
        {
            tip.X = HeroDialogNode1.Reach(tip.X, screen.Width);
            bubble.StandOver(tip.X, screen.Width);
        }

        bubble.Position = tip with { X = Math.Clamp(tip.X, 0, screen.Width) };
    }
}

public enum FoeDialogueStatus
{
    /// <summary>The pause before a line.</summary>
    Wait = 1,

    Stay = 2,
    Sleep = 3,
}
