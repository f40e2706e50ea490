namespace Game.Meta;

/// <summary>A tech that the hero has picked in this run: it runs its skill, and lends him the book of its id.</summary>
public sealed class TechIns : IHeroGain
{
    public Hero hero { get; private set; } = null!;

    public TechData data { get; private set; } = null!;

    /// <summary>None for a tech that works without a book.</summary>
    public BookData? bookData { get; private set; }

    /// <summary>The book, if this tech had to add it.</summary>
    public BookIns? bookIns { get; private set; }

    public bool existSkill { get; private set; }

    public TechConfig config => data.config;

    public string key => $"tech{data.id}";

    /// <summary>Class name and tag of its skill.</summary>
    public string skillKey => $"TechSkill{data.id}";

    public void startWithUnit(Hero hero, TechData data)
    {
        (this.hero, this.data, existSkill, bookIns) = (hero, data, false, null);
        bookData = hero.mainData.bookDataRoot?.getData(data.id);
        addBookSkill();
        addSkill();
    }

    public void stop()
    {
        data.reset();
        removeSkill();
        removeBookSkill();
    }

    public void addSkill()
    {
        if (existSkill)
            return;

        existSkill = true;
        hero.triggerSkillInterval(skillKey, skillKey, needReset: true, new() { ["ins"] = this });
    }

    public void removeSkill()
    {
        if (existSkill)
            hero.removeSkillByTag(skillKey);
        existSkill = false;
    }

    private void addBookSkill()
    {
        if (hero.ins.getBookIns(data.id) is { } known)
        {
            if (!known.existSkill)
                known.addSkill(isTrial: true);
        }
        else if (bookData != null)
        {
            bookIns = hero.ins.addBook(bookData, isTrial: true);
        }
    }

    private void removeBookSkill()
    {
        if (bookIns != null)
            hero.ins.removeBook(bookIns.data);
        else
            hero.ins.getBookIns(data.id)?.removeSkill();
    }
}
