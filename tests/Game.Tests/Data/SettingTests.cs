/*
 * Checks which settings go into a save and what fills the gaps when it is read. Load builds a
 * SettingData from saved JSON and the shared configuration Careful; the first test then writes it
 * with toCacheData and loads that text into a second object.
 */
namespace Game.Tests.Data;

public sealed class SettingTests
{
    private static readonly SettingConfig Careful = Configure("""{"autoPause":true,"aiType":1,"autoToggleWeapon":true}""");

    [Fact]
    public void Only_what_he_changed_is_saved_and_comes_back()
    {
        var setting = Load(null);
        // Without a save autoToggleWeapon starts false although Careful says true, and
        // autoAttackBoss, which Careful leaves out, starts true.
        Assert.Equal((true, 1, false, true), (setting.autoPause, setting.aiType, setting.autoToggleWeapon, setting.autoAttackBoss));
        // The answer tells whether anything changed: from 1 to 0 does, 0 again does not.
        Assert.Equal([true, false], [setting.setAIType(0), setting.setAIType(0)]);
        Assert.Equal([true, false], [setting.viewAIType(), setting.viewAIType()]);
        setting.setAutoAttackBoss(false);
        setting.skipKFQD2Anim.setValue(true);

        var later = Load(JsonParse.SerializeObject(setting.toCacheData()));
        Assert.Equal(
            (true, 0, true, false, false), (later.autoPause, later.aiType, later.viewedAIType, later.autoToggleWeapon, later.autoAttackBoss));
        Assert.Equal((true, false), (later.skipKFQD2Anim.value, later.noEduPackPop.value));

        later.setAIType(1);
        later.setAutoAttackBoss(true);
        // Back at their starting values, aiType and autoAttackBoss leave no key, whereas
        // noTrialMonthPackPop is written though nobody touched it.
        Assert.Equal(
            ["atw", "noEduPackPop", "noTrialMonthPackPop", "skipCircleHDAnim", "skipKFQD2Anim", "va"], later.toCacheData().Keys.Order());
    }

    [Fact]
    public void An_old_save_that_lacks_a_setting_has_what_is_configured()
    {
        // A save exists here but lacks the key, so autoToggleWeapon follows Careful, unlike with
        // no save.
        var setting = Load("""{"noEduPackPop":{}}""");
        Assert.Equal((true, true, false), (setting.autoToggleWeapon, setting.autoAttackBoss, setting.noEduPackPop.value));
    }

    private static SettingData Load(string? saved)
    {
        var setting = new SettingData();
        setting.reloadData(JsonParse.DeserializeObject(saved), Careful);
        return setting;
    }

    private static SettingConfig Configure(string json)
    {
        var config = new SettingConfig();
        config.initialize(JsonParse.DeserializeObject(json));
        return config;
    }
}
