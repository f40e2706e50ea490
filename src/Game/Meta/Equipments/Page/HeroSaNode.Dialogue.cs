/*
 * Takes a speech bubble through timed phases. dialogueUpdate runs every frame, counts phaseLeft
 * down and switches between Show and Hidden; a full round takes 3.4 + 5.2 = 8.6 seconds. The
 * dialogueStatus setter starts the timer and the animation of each phase. Muting sets _closeSpeak,
 * which vanityDialogue turns into Close, and there dialogueUpdate does nothing more until the mute
 * is lifted.
 */
namespace EquipmentUI;

/// <summary>State of the speech bubble. Hidden waits for the next tip; after Close none follows.</summary>
public enum HeroEduDialogueStatus { None, Show, Hidden, Close }

/// <summary>The tips about weapons that the figure gives in a speech bubble.</summary>
public partial class HeroSaNode
{
    private const float TipSeconds = 3.4f;
    private const float PauseSeconds = 5.2f;

    private List<string> _commonTipsList = [];
    private HeroEquipNode? equipNode;
    private bool _closeSpeak;
    private float phaseLeft;

    public HeroEduDialogueStatus dialogueStatus
    {
        get;
        set
        {
            // Setting the same status again restarts neither the timer nor the animation.
            if (field == value)
                return;

            field = value;
            phaseLeft = value == HeroEduDialogueStatus.Show ? TipSeconds : PauseSeconds;
            equipNode?.showAni.Stop();
            equipNode?.hiddenAni.Stop();
            if (value != HeroEduDialogueStatus.None)
                (value == HeroEduDialogueStatus.Show ? equipNode?.showAni : equipNode?.hiddenAni)?.Play();
        }
    }

    /// <summary>
    /// Silences the bubble whatever heroData.mute says, until the next changeMuteAction or
    /// StartDialogue.
    /// </summary>
    public void closeHeroSpeak() => changeHeroMuteEvent(true);

    public void vanityDialogue() => dialogueStatus = _closeSpeak ? HeroEduDialogueStatus.Close : HeroEduDialogueStatus.Hidden;

    private void StartDialogue(EducationData educationData, HeroEquipNode? equipNode)
    {
        // Set before the mute state is applied, since the status setter plays its animations
        // through it.
        this.equipNode = equipNode;
        _commonTipsList = educationData.heroDialogueDataRoot?.config?.weaponCommonTips ?? [];
        Scope.Listen(educationData, it => it.changeMuteAction += changeHeroMuteEvent);
        changeHeroMuteEvent(educationData.heroData.mute);
    }

    private void changeHeroMuteEvent(bool switched)
    {
        _closeSpeak = switched;
        vanityDialogue();
    }

    private void dialogueUpdate(float dt)
    {
        phaseLeft -= dt;
        if (phaseLeft > 0)
            return;

        if (dialogueStatus == HeroEduDialogueStatus.Show)
        {
            vanityDialogue();
        }
        else if (dialogueStatus == HeroEduDialogueStatus.Hidden && _commonTipsList.Count > 0)
        {
            // The text is changed while the bubble is hidden, before Show brings it back.
            var tip = _commonTipsList[IntConvert.toCCRandomIndex(_commonTipsList.Count)];
            equipNode?.heroSpeakNode.titleLabel.Text = LocalizedUtils.StringForKey(tip);
            dialogueStatus = HeroEduDialogueStatus.Show;
        }
    }
}
