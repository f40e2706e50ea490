/*
 * Checks the configuration in two ways: ConfigCheck takes the path of a content folder and has the
 * game's handlers read it, while ContentCheck takes a ContentFolder and looks for names that lead
 * nowhere. Two tests look at the repository's real content and fail when somebody breaks it. The
 * others plant slips in a temporary folder and compare the file and line of each mistake. Line
 * breaks within the planted JSON are therefore part of the test, and moving one changes the
 * expected numbers.
 */
using Bake.Checks;
using Bake.Configs;
using Game.Data;

namespace Bake.Tests.Configs;

public sealed class ConfigCheckTests
{
    private static string Content => Path.Join(ContentExample.RepositoryRoot(), "content");

    [Fact]
    public void The_game_reads_all_of_its_configuration_and_everything_that_it_names_exists()
    {
        var mistakes = new ConfigCheck(Content).FindMistakes();

        // The joined messages become the failure text, so one run shows all the mistakes.
        Assert.True(mistakes.Count == 0, string.Join('\n', mistakes.Select(mistake => mistake.Message)));
    }

    [Fact]
    public void Names_that_lead_nowhere_are_told_with_file_and_line()
    {
        using var content = new ContentExample()
            .With("art/CommonUI/GoldIcon.svg", "<svg/>")
            .With("config/object.json", "{\"config\": [{\"key\": \"gold\", \"url\": \"ui://CommonUI/GoldIcon\"},\n{\"key\": \"gem\", \"url\": \"ui://CommonUI/Gem\"}]}")
            .With("config/stageReward.json", "{\"config\": {\"1\": {\"reward\": {\"gold\": 5}},\n\n\"2\": {\"reward\": {\"glod\": 5}}}}")
            .With("config/weapon.json", "{\"config\": {\"1\": {\"attackRate\": 1, \"maxLevel\": 9, \"skill\": [7, 8]},\n\"2\": {\"maxLevel\": 9}},\n\"skill\": {\"7\": {\"className\": \"UnitHealSkill\", \"triggerNum\": 9}}}");

        var mistakes = new ContentCheck(new ContentFolder(Path.Join(content.Root, "content"), [])).FindMistakes();

        // The common start of the paths is cut off to keep the list short. The order counts as
        // well: by file, then by line.
        Assert.Equal(
            ["object.json(2): nobody has drawn ui://CommonUI/Gem", "stageReward.json(3): there is no 'glod' in object.config.*.key",
                "weapon.json(1): there is no '8' in weapon.skill", "weapon.json(2): weapon.config.*.attackRate must be there"],
            mistakes.Select(mistake => mistake.Message["content/config/".Length..]));
    }

    /// <summary>
    /// A class can be wrong in two ways: no class has the name, or the class exists but cannot
    /// serve in that place, as LineLocus, which is no Bullet.
    /// </summary>
    [Theory]
    [InlineData("foeCategory", """{"state": {"attack": "FoeDahsAttack"}}""", "there is no class 'FoeDahsAttack'")]
    [InlineData("foeCategory", """{"state": {"attack": "FoeDashAttackConfig"}}""", "'FoeDashAttackConfig' is no State that can be made")]
    [InlineData("bullet", """{"scale": 1, "attackRate": 1, "className": "LineBulet"}""", "there is no class 'LineBulet'")]
    [InlineData("bullet", """{"scale": 1, "attackRate": 1, "className": "LineLocus"}""", "'LineLocus' is no Bullet that can be made")]
    [InlineData("buff", """{"className": "BufSkill1"}""", "there is no class 'BufSkill1'")]
    public void A_wrong_class_is_told_with_file_and_line(string module, string row, string told)
    {
        using var content = new ContentExample().With($"config/{module}.json", $"{{\"config\": {{\n\"0\": {row} }} }}");

        var mistakes = new ContentCheck(new ContentFolder(Path.Join(content.Root, "content"), [])).FindMistakes();

        Assert.Equal($"content/config/{module}.json(2): {told}", Assert.Single(mistakes).Message);
    }

    [Fact]
    public void A_live_event_names_only_what_exists()
    {
        // The folder has no other modules, so each 999 leads nowhere. Each stands on a line of its
        // own, from 2 to 4, to show which field is meant. The resource type is looked up by fid in
        // the object table, the other two by the keys of their modules.
        using var content = new ContentExample().With("config/chestHD.json", """
            {"config": {"1": {"appearance": {},
              "open": 999,
              "resourceType": 999,
              "packList": [999]} } }
            """);

        var mistakes = new ContentCheck(new ContentFolder(Path.Join(content.Root, "content"), [])).FindMistakes();

        Assert.Equal(
            ["(2): there is no '999' in open.config", "(3): no resource of the object table has the fid 999",
                "(4): there is no '999' in store.config"],
            mistakes.Select(mistake => mistake.Message["content/config/chestHD.json".Length..]));
    }

    [Fact]
    public void A_foe_has_words_only_for_occasions_that_it_meets()
    {
        using var content = new ContentExample()
            .With("config/foe.json", """{"config": {"7": {"stage2move": {} } } }""")
            .With("config/foeDialogue.json", """
                {"config": {"7": {
                  "prepare1": {}, "dead": {}, "heroDead": {}, "stage2": {},
                  "stage3": {},
                  "show": {},
                  "heroDied": {}
                } } }
                """);

        var mistakes = new ContentCheck(new ContentFolder(Path.Join(content.Root, "content"), [])).FindMistakes();

        // Three characters after the path are just the line in its brackets, such as "(3)", so the
        // wording of the messages is left open.
        Assert.Equal(["(3)", "(4)", "(5)"], mistakes.Select(mistake => mistake.Message["content/config/foeDialogue.json".Length..][..3]));
    }

    [Fact]
    public void Every_module_that_the_game_knows_is_listed()
    {
        var listed = File.ReadAllText(Path.Join(Content, "config/module.json"));
        // Finds the handlers by reflection, leaving out those that cannot be created as they stand
        // and ModuleManager itself. A new handler thus fails this test until module.json has its
        // name.
        var handlers = typeof(ModuleManager).Assembly.GetTypes().Where(type =>
            type.IsAssignableTo(typeof(IConfigHandler)) && !type.IsAbstract && !type.ContainsGenericParameters
                && type != typeof(ModuleManager));

        // The quotes belong to the search, so a name that is merely part of a longer one does not
        // count as listed.
        var missing = handlers.Select(static handler => handler.Name).Where(name => !listed.Contains($"\"{name}\"")).ToList();
        Assert.True(missing.Count == 0, $"content/config/module.json has no row for {string.Join(", ", missing)}");
    }

    [Fact]
    public void A_mistake_is_told_with_its_file_and_line()
    {
        // Slips of four kinds: a class that does not exist, a word as the key of a row, a text in
        // place of a number, and a misspelt field. The module fix is read from a file within its
        // folder, and the mistake has to name that file, not fix.json.
        using var content = new ContentExample()
            .With("config/module.json", """
                {"config": [
                  {"class": "FixDataHandler", "module": "fix", "configPath": "fix.json", "tableName": "fix"},
                  {"class": "BattlePropertyDataHandler", "module": "battleProperty", "configPath": "battleProperty.json"},
                  {"class": "SysLogicDataHandler", "module": "sysLogic", "configPath": "sysLogic.json"},
                  {"class": "Nobody", "module": "nobody", "configPath": "nobody.json"}
                ]}
                """)
            .With("config/fix/old.json", "{\"config\": {\n\n  \"one\": {}}}")
            .With("config/sysLogic.json", "{\"packUpdateInterval\":\n  \"often\"}")
            .With("config/battleProperty.json", "{\"config\": {\"1\": {\n\"key\": \"attack\",\n\"calcluate\": 5}}}");

        var mistakes = new ConfigCheck(Path.Join(content.Root, "content")).FindMistakes();

        // Compares places and not wording. Distinct lets one slip cause several messages at the
        // same place.
        Assert.Equal(
            ["content/config/battleProperty.json(3)", "content/config/fix/old.json(3)", "content/config/module.json(1)", "content/config/sysLogic.json(2)"],
            mistakes.Select(mistake => $"{mistake.File}({mistake.Line})").Distinct());
    }
}
