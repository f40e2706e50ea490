/*
 * Alternates the figure between an idle loop and poses. saUpdate counts poseLeft down each frame:
 * after 6 seconds of Hold it asks for a pose through heroSaTouchEvent, the method that a tap also
 * calls, and after a pose it returns to Hold. The status setter starts each animation and sets its
 * time. A rebuilt skeleton also puts him back to Hold.
 */
namespace EquipmentUI;

/// <summary>
/// Hold is 0 and therefore the initial status; the numbers of the poses go into the animation
/// names.
/// </summary>
public enum HeroEduSaStatus { None = -1, Hold, Show1, Show2, Show3 }

/// <summary>The hero's figure on its disc. In a whole costume he poses every few seconds and when he is tapped.</summary>
public partial class HeroSaNode
{
    private const float HoldSeconds = 6;

    private static readonly HeroEduSaStatus[] RandomStatusList = [HeroEduSaStatus.Show1, HeroEduSaStatus.Show2, HeroEduSaStatus.Show3];

    private int _randomIndex;
    private float poseLeft;

    public HeroEduSaStatus status
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            if (value == HeroEduSaStatus.Hold)
            {
                poseLeft = HoldSeconds;
                animeNode.sa?.setAnimation("hold", true);
            }
            else if (value != HeroEduSaStatus.None)
            {
                // Show2 plays "show2", but with the skin hidden he plays "hold" once instead. The
                // result of setAnimation becomes the time of the pose; without a skeleton it is 0
                // and the next frame ends it.
                var show = animeNode.vanitySuitData?.skin is { hide: false } ? $"show{(int)value}" : "hold";
                poseLeft = animeNode.sa?.setAnimation(show, false) ?? 0;
            }
        }
    }

    /// <param name="equipNode">The node with the speech bubble; null outside the equipment page.</param>
    public void reload(EducationData educationData, HeroSuitData? suitData, HeroVanitySuitData? vanityData, HeroEquipNode? equipNode)
    {
        Scope.Renew(educationData.mainNode);
        animeNode.reload(educationData, suitData, vanityData, educationData.heroData);
        Scope.Listen(animeNode, it => it.changeSaEvent += () => status = HeroEduSaStatus.Hold);
        StartDialogue(educationData, equipNode);
        Clicked.Add(heroSaTouchEvent);
        Scope.EveryFrame(dt =>
        {
            dialogueUpdate(dt);
            saUpdate(dt);
        });
    }

    public void heroSaTouchEvent()
    {
        // The poses come in a fixed order, 1, 2, 3, 1, so a tap during a pose moves on to the next
        // one.
        if (animeNode.vanitySuitData?.skin != null)
            status = RandomStatusList[_randomIndex++ % RandomStatusList.Length];
    }

    private void saUpdate(float dt)
    {
        poseLeft -= dt;
        if (poseLeft > 0 || status == HeroEduSaStatus.None)
            return;

        if (status == HeroEduSaStatus.Hold)
            heroSaTouchEvent();
        else
            status = HeroEduSaStatus.Hold;
    }
}
