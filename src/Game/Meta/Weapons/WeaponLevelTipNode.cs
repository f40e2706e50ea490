namespace EquipmentUI;

/// <summary>The next tenth level below what the list shows.</summary>
public partial class WeaponLevelTipNode
{
    private const string Arrow = "<img src='ui://EducationUI/equipmentSkill90001' height=56 width=56 />";

    private EquipmentSkillConfig? curTipSkill;

    /// <param name="skill">None hides it.</param>
    public void Show(EquipmentSkillConfig? skill)
    {
        if (skill == curTipSkill)
            return;

        var wasShown = curTipSkill != null;
        curTipSkill = skill;
        status.SelectedPage = skill == null ? "hide" : "show";
        if (wasShown && skill != null)
            changeAni.Play();
        else
            Write();
    }

    protected override void OnCreated() => changeAni.SetHook("textChange", Write);

    private void Write()
    {
        if (curTipSkill is { } skill)
            title.Text = $"{LocalizedUtils.Format("Lv.{0}奖励:", skill.unlockLevel)}  {Arrow}  {skill.localizedDesc}";
    }
}
