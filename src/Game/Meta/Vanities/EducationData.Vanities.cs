/*
 * Changes which costumes the player owns, wears, hides or has viewed. A request that changes
 * nothing ends early, without saving or raising an event. Otherwise the costume or the hero is
 * changed, the data is queued for saving, and an event tells the screens; viewing is only saved.
 */
namespace Game.State;

/// <summary>The player's costumes.</summary>
partial class EducationData
{
    public event Action<VanityData>? gainVanityEvent;

    public event Action<VanityData>? removeVanityEvent;

    public event Action<VanityData>? equipVanityEvent;

    public event Action<VanityData>? unEquipVanityEvent;

    public event Action<VanityData, bool>? hideVanityEvent;

    public VanityDataRoot? vanityDataRoot => VanityDataHandler.Instance.dataRoot;

    public void gainVanity(VanityData vanity, bool isNew = true)
    {
        if (!vanity.gain(isNew))
            return;

        saveVanity();
        // Runs before the event, so listeners already find this costume's lower price marked as
        // seen.
        refreshVanityHalfCostRedPointAfterPurchase(vanity);
        gainVanityEvent?.Invoke(vanity);
    }

    /// <summary>Puts a costume on, and takes off the one in its place.</summary>
    public void equipVanity(VanityData? vanity)
    {
        if (vanity is not { equiped: false })
            return;

        // unequipVanity ignores null and costumes that aren't worn, so a free slot needs no check
        // here. For a costume that is replaced, its own event and saves come before those of the
        // new one.
        foreach (var outfit in heroData.VanitySuitsFor(vanity))
            unequipVanity(outfit.getVanity(vanity.slotId));
        heroData.equipVanity(vanity);
        equipVanityEvent?.Invoke(vanity);
        saveHero();
        saveVanity();
    }

    public void unequipVanity(VanityData? vanity)
    {
        if (vanity is not { equiped: true })
            return;

        heroData.unequipVanity(vanity);
        unEquipVanityEvent?.Invoke(vanity);
        saveHero();
        saveVanity();
    }

    public void setVanityHide(VanityData vanity, bool value)
    {
        if (SaveIf(vanity.setHide(value), saveVanity))
            hideVanityEvent?.Invoke(vanity, value);
    }

    public void viewVanity(VanityData vanity) => SaveIf(vanity.view(), saveVanity);

    public void saveVanity() => addCacheData("vanity");

    private void gainVanity(int id)
    {
        if (vanityDataRoot?.getData(id) is { } vanity)
            gainVanity(vanity);
    }
}
