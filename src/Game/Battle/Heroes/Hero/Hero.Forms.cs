namespace Game.Battle;

/// <summary>The hero's current forms: any of the <see cref="HeroForm"/>s, even several at once.</summary>
public partial class Hero
{
    public int form { get; private set; }

    public bool isFQY => isForm(HeroForm.FQY);

    public bool isJinGang => isForm(HeroForm.JinGang);

    public bool isInBaGua => isForm(HeroForm.InBaGua);

    public void addForm(int src) => form |= 1 << src;

    public void removeForm(int src) => form &= ~(1 << src);

    public bool isForm(int type) => (form & 1 << type) != 0;
}
