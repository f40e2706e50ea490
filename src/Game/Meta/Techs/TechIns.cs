namespace Game.Meta;

/// <summary>A tech in battle: runs its skill, and lends the hero the book with the same id.</summary>
public sealed class TechIns : HeroSkillGain, IHeroGain
{
    public TechData data { get; private set; } = null!;

    /// <summary>Null for a tech that needs no book.</summary>
    public BookData? bookData { get; private set; }

    /// <summary>The lent book; null if the hero had it already.</summary>
    public BookIns? bookIns { get; private set; }

    public TechConfig config => data.config;

    public string key => $"tech{data.id}";

    /// <summary>The class name of the tech's skill, and its tag.</summary>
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

    public void addSkill() => StartSkill(skillKey, skillKey);

    public void removeSkill() => StopSkill(skillKey);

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
