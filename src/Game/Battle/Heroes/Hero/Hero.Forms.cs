namespace Game.Battle;

/// <summary>The hero's current forms: any of the <see cref="HeroForm"/>s, even several at once.</summary>
public partial class Hero
{
    public int form { get; private set; }

    public bool isFQY => isForm(HeroForm.FQY);

    public bool isJinGang => isForm(HeroForm.JinGang);

    public bool isInBaGua => isForm(HeroForm.InBaGua);

    public void addForm(HeroForm src) => form |= 1 << (int)src;

    public void removeForm(HeroForm src) => form &= ~(1 << (int)src);

    public bool isForm(HeroForm type) => (form & 1 << (int)type) != 0;
}
