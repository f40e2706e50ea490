/*
 * Checks that texts, language titles, currency symbols, durations and weekdays follow the packed
 * tables, with Traditional Chinese as the language in use.
 */
namespace Game.Tests.Data;

public sealed class LocalizableTests : GameTest
{
    public LocalizableTests() => WithoutContent();

    private static LocalizableDataHandler Texts => LocalizableDataHandler.Instance;

    [Fact]
    public void Texts_come_from_the_table_of_the_language()
    {
        Pack(
            ("localizable.bytes", "\n\u0008\n\u0002ja\u0012\u0002jp\n\u000C\n\u0002zh\u0012\u0002en\u0018\u0002 \u0001\n\u000C\n\u0002tw\u0012\u0002zh\u0018\u0001 \u0001"),
            ("Localizable-zh_Hant.json", """{"剑":"劍","小时":"小時","周日":"週日","3":3}"""),
            ("CurrencySymbol.json", """{"TWD":"NT$"}"""));
        // Texts must be found even before the handler has loaded its configuration.
        Assert.Equal("劍", LocalizedUtils.StringForKey("剑"));
        Texts.loadAsync = false;
        Texts.LoadConfig();

        // The list leaves out ja, though its title can still be asked for by code; an unknown code
        // such as fr gives English.
        Assert.Equal(["tw", "zh"], Texts.GetLanguageList().Select(language => language.Title));
        Assert.Equal("ja", Texts.GetLanguageTitle("jp"));
        Assert.Equal("English", Texts.GetLanguageTitle("fr"));
        // A text without a translation comes back as it is.
        Assert.Equal(
            ("劍", "刀", "3"), (LocalizedUtils.StringForKey("剑"), LocalizedUtils.StringForKey("刀"), LocalizedUtils.StringForKey("3")));
        Assert.Equal(("NT$", null), (Texts.GetCurrencySymbol("TWD"), Texts.GetCurrencySymbol("USD")));

        Texts.ReloadFairyLocalizable();
        Assert.Equal("劍", UIDefaults.TextSource!("剑"));
        Assert.Equal("2小時", DateTimeFormatter.Default.GetFormatString(7200));
        Assert.Equal("週日", Texts.weekDayStrDict[DayOfWeek.Sunday]);
    }

    public override void Dispose()
    {
        // The formatter's texts are static and would otherwise stay Traditional Chinese for the
        // tests that follow.
        base.Dispose();
        DateTimeFormatter.ChangeLanguage();
    }
}
