using Game.Battle;

namespace Bake.Checks;

/// <summary>Techs and their pools. Every book has the tech of its id, so a pool is one way to each book's skill.</summary>
internal sealed class TechRules : ContentRules
{
    protected override void Check()
    {
        Need("tech.config.*.name", "tech.config.*.desc");
        Link("tech.config.*.list.*", "tech.config");
        Link("tech.pool.*.*", "tech.config");
        Link("tech.config.?", "tech.pool.*.*");
        Link("book.config.?", "tech.config");
        foreach (var (id, at) in Tables.Named("tech.config.?"))
            Class<TechSkill>($"TechSkill{id}", at);
        foreach (var (id, at) in Tables.Named("book.config.?"))
            Class<BookSkill>($"BookSkill{id}", at);

        AllReached<BookSkill>();
        AllReached<TechSkill>(except:
        [
            // There is no book that they could lend.
            typeof(TechSkill209), typeof(TechSkill210), typeof(TechSkill216), typeof(TechSkill217), typeof(TechSkill218),
            typeof(TechSkill219), typeof(TechSkill221), typeof(TechSkill222), typeof(TechSkill225), typeof(TechSkill228),
            typeof(TechSkill230), typeof(TechSkill234), typeof(TechSkill243),
        ]);
    }
}
