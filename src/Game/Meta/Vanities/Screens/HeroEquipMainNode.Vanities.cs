/*
 * Tracks whether the costume tab is open: entering it marks the listed offers as seen, and its
 * flag holds the red point back until he leaves.
 */
namespace EquipmentUI;

/// <summary>The costumes on the equipment page. While they are open, new offers show no red point.</summary>
public partial class HeroEquipMainNode
{
    private bool vanityTabFocused;

    private void StartVanity()
    {
        vanityNode.reload(educationNode, heroSaNode);
        // With &= this listener can only turn the answer to no, so another listener's refusal
        // stands.
        if (educationData.vanityDataRoot is { } root)
            Scope.Listen(root, it => it.halfCostRedPointStatusCanChangeEvent += question => question.result &= !vanityTabFocused);
    }

    private void ShowVanitiesFor(int weaponType) => vanityNode.setWeaponType(weaponType);

    private void enterVanityTabFocus()
    {
        if (vanityTabFocused)
            return;

        // Set first, so that the announcement made while marking already finds the tab open.
        vanityTabFocused = true;
        educationData.checkVanityHalfCostRedPoint(vanityNode.curDataList);
    }

    private void leaveVanityTabFocus()
    {
        if (!vanityTabFocused)
            return;

        vanityTabFocused = false;
        educationData.vanityDataRoot?.AnnounceHalfCostRedPoint();
    }
}
