using CommonUI;
using EducationUI;
using TrialUI;

namespace Game.Modes;

/// <summary>Shows one of the hero's loadouts in the windows before a trial.</summary>
internal static class SuitGlance
{
    /// <summary>The values of the hero while he wears this loadout.</summary>
    /// <param name="run">A trial in which he will wear it. Its theme changes the attack, and in some the learned books have no effect.</param>
    public static (string Attack, string Health, double Power) Measure(EducationNode main, HeroSuitData suit, BattleStageObject? run = null)
    {
        var (battle, hero) = (main.battleObject, main.battleObject.hero);
        if (run?.chapterData == battle.stageObj.chapterData) // a run of it has changed the hero already
            run = null;
        return hero.Wearing(Look, suit)[0];

        (string, string, double) Look()
        {
            try
            {
                hero.CountBooks(run is not RunStageObject { needRemoveBook: true });
                SetTheme((run as TrialStageObject)?.ThemeBonus(suit.weapon!.config.weaponType) ?? 0);
                return (ObjectConvert.toMPString(hero.ins.attack), ObjectConvert.toMPString(hero.ins.maxHealth), hero.getPower());
            }
            finally
            {
                SetTheme(0);
                hero.CountBooks(true);
            }
        }

        void SetTheme(double rate) => hero.setPropertyValue(BattleProperty.IndependentAttackRate, nameof(SuitGlance), rate);
    }

    /// <summary>Shows the pieces from this slot on, and empty places for the rest.</summary>
    public static void ShowPieces(UIList list, HeroSuitData suit, int firstSlot, int places)
    {
        var pieces = suit.equipments.Where(worn => worn.Key >= firstSlot)
            .OrderBy(static worn => worn.Key).Select(static worn => worn.Value).ToList();
        list.ItemCount = 0;
        list.ChooseItem = index => index < pieces.Count ? WeaponIconNode.URL : TrailSuitChooseEmptyEquipNode.URL;
        list.Fill(Enumerable.Range(0, places), (UIObject cell, int index) =>
        {
            if (cell is WeaponIconNode icon)
                ShowPiece(icon, pieces[index]);
        });
    }

    /// <summary>Shows a piece; a tap describes it.</summary>
    public static void ShowPiece(WeaponIconNode icon, EquipmentInstance piece)
    {
        icon.reload(piece);
        icon.Scope.Renew();
        icon.Scope.On(icon.Clicked, () => PopupManager.Instance.ShowWindow(new ItemInfoWindow(new SimpleRewardConfig(piece))));
    }

    /// <summary>Shows the name of the set's bonus; while the button is held, a panel describes it.</summary>
    public static void ShowBonus(TextField label, Button infoBtn, HeroSuitData suit)
    {
        var sets = new EquipmentSuitObjRoot();
        sets.reload(suit.equipments.Values.ToList());
        var bonus = sets.targetObj?.IsFor(suit.weapon) == true ? sets.targetObj : null;
        (label.Text, infoBtn.Visible) = (bonus?.text ?? LocalizedUtils.StringForKey("暂无加成"), bonus != null);
        infoBtn.Scope.Renew();
        if (bonus == null)
            return;

        infoBtn.Scope.On(infoBtn.TouchBegan, () =>
        {
            if (TrialSuitBonusNode.ShowSuitInfo(suit, bonus, infoBtn.ToRoot(infoBtn.Size / 2)) is { } panel)
                infoBtn.Scope.Fresh("panel").Defer(panel.Dispose);
        });
        infoBtn.Scope.On(infoBtn.TouchEnded, () => infoBtn.Scope.Drop("panel"));
    }
}
