namespace Game.Meta;

/// <summary>A book in battle: gives the hero its properties and runs its skill.</summary>
public sealed class BookIns : HeroSkillGain, IHeroGain
{
    private readonly Scope scope = new();

    public BookData data { get; set; } = null!;

    public BookConfig config => data.config;

    /// <summary>The key of the book's share in the hero's properties.</summary>
    public string key => $"book{data.id}";

    /// <summary>The class name of the book's skill, and its tag.</summary>
    public string skillKey => $"BookSkill{data.id}";

    /// <param name="isTrial">Whether a tech lends the book for one run: its skill then runs even if it isn't learned.</param>
    public void startWithUnit(Hero hero, BookData data, bool isTrial)
    {
        (this.hero, this.data) = (hero, data);
        if (data.IsLearned)
            addPropertyValue();
        existSkill = false;
        addSkill(isTrial);
        scope.Listen(data, it => it.gainEvent += gainAction);
        if (!MayRun)
            return; // a shadow comes every few seconds, with all books

        scope.Listen(hero.battleObject, it =>
        {
            it.trialStartEvent += removeSkill;
            it.trialStopEvent += trialStopEvent;
        });
    }

    public void stop()
    {
        scope.Clear();
        removePropertyValue();
        removeSkill();
    }

    public void addPropertyValue() => SetProperties(1);

    public void removePropertyValue() => SetProperties(0);

    public void addSkill(bool isTrial)
    {
        if (!MayRun || !isTrial && !data.IsLearned)
            return;

        data.isTrial = isTrial;
        StartSkill(skillKey, skillKey);
    }

    public void removeSkill() => StopSkill(skillKey);

    private void gainAction(BookData book)
    {
        addPropertyValue();
        addSkill(isTrial: false);
    }

    private void trialStopEvent() => addSkill(isTrial: false);

    private void SetProperties(double share)
    {
        foreach (var (property, value) in config.propertys)
        {
            var name = property switch
            {
                BattleProperty.AttackRate => BattleProperty.BookAttackRate,
                BattleProperty.HealthRate => BattleProperty.BookHealthRate,
                _ => property,
            };
            hero.setPropertyValue(name, key, value * share, source: BattlePropertySource.Education);
        }
    }
}
