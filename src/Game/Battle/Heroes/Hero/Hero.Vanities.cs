/*
 * Gives the hero the effects of the costumes that the player owns, and shows those that win for
 * his current weapon. startVanity registers them in ins, puts on the visible ones and only then
 * listens to mainData and to his equipment events; stopVanity ends the listening before it empties
 * ins. A costume's skinIns records whether it is shown, so reloadVanity can run again after a
 * change.
 */
namespace Game.Battle;

/// <summary>
/// The player's costumes. All of them have effects; those for the hero's weapon category are also shown over his equipment.
/// </summary>
public partial class Hero
{
    private readonly Scope vanityNews = new();

    /// <summary>Puts on the costumes that should be visible now, and takes off all others.</summary>
    public void reloadVanity()
    {
        // Without a weapon the category is Common here, whereas weaponType counts bare hands as
        // Fist.
        var weapon = curWeaponData?.config.weaponType ?? WeaponCategory.Common;
        foreach (var costume in ins.vanityInses.Values)
        {
            // A costume is shown only if getMutexVanityData picks that very costume for this
            // weapon.
            if (costume.data.dataRoot.getMutexVanityData(costume.data, weapon) == costume.data)
            {
                var type = costume.config.type;
                // A skin that is already on is kept, so repeated reloads do not add it twice.
                costume.skinIns ??=
                    addSkin(costume.config.skinConfig, type, type == SkinIns.BodyType ? SkinPriority.Skin : SkinPriority.Vanity);
            }
            else
            {
                removeSkin(costume.skinIns);
                // If this stayed set, the costume would count as shown and would not be put on
                // again.
                costume.skinIns = null;
            }
        }
    }

    private void startVanity()
    {
        foreach (var owned in mainData.vanityDataRoot?.dataList.Where(static costume => costume.alreadyOwned) ?? [])
            ins.addVanity(owned);
        reloadVanity();
        vanityNews.Listen(mainData, it =>
        {
            it.gainVanityEvent += MainData_gainVanityAction;
            it.removeVanityEvent += MainData_removeVanityAction;
            it.equipVanityEvent += OnVanityChanged;
            it.unEquipVanityEvent += OnVanityChanged;
            it.hideVanityEvent += onHideVanity;
        });
        vanityNews.Listen(this, it =>
        {
            it.enableEquipmentEvent += onChangeEquipment;
            it.disableEquipmentEvent += onChangeEquipment;
        });
    }

    private void stopVanity()
    {
        vanityNews.Clear();
        ins.clearVanity();
    }

    private void MainData_gainVanityAction(VanityData costume)
    {
        ins.addVanity(costume);
        setPowerDirty();
    }

    private void MainData_removeVanityAction(VanityData costume) => ins.removeVanity(costume);

    private void OnVanityChanged(VanityData costume)
    {
        if (ins.getVanityIns(costume.id) == null)
        {
            Log.Error($"未找到时装实例:{costume.id}");
            return;
        }

        reloadVanity();
        setPowerDirty();
    }

    private void onHideVanity(VanityData costume, bool hide) => reloadVanity();

    private void onChangeEquipment(EquipmentIns worn)
    {
        // Only the weapon decides what costumes show and give, so other pieces need no reload.
        if (!worn.config.isWeapon)
            return;

        ChangeCostumeEffects();
        reloadVanity();
    }

    /// <summary>What costumes give depends on the weapon.</summary>
    private void ChangeCostumeEffects()
    {
        foreach (var costume in ins.vanityInses.Values)
        {
            costume.changeProperty();
            costume.changeCap();
        }
    }
}
