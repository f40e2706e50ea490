/*
 * Checks text lookup, where the source sentence is itself the key, and the choice of language. The
 * device's locale is turned into a language code, compared with the code stored at the last start,
 * and used to keep or replace the player's choice. The tests set stored preferences and the LC_ALL
 * variable, then read the preferences back.
 */
namespace Game.Tests.Core;

public sealed class LanguageTests : GameTest
{
    public LanguageTests() => WithoutContent();

    [Fact]
    public void A_sentence_is_its_own_key()
    {
        using var texts = new Texts(("{0}胜{{1}}", "{0}勝{{1}}"));

        Assert.Equal("", LocalizedUtils.StringForKey(null));
        Assert.Equal("没有的句子", LocalizedUtils.StringForKey("没有的句子"));
        // Without arguments nothing is formatted, so doubled braces stay doubled. With arguments
        // they become single, and a null argument is written as nothing.
        Assert.Equal("{0}勝{{1}}", LocalizedUtils.Format("{0}胜{{1}}"));
        Assert.Equal("3勝{1}", LocalizedUtils.Format("{0}胜{{1}}", 3));
        Assert.Equal("勝{1}", LocalizedUtils.Format("{0}胜{{1}}", null, 2));
        Assert.Throws<FormatException>(() => LocalizedUtils.Format("{1}", 3));
    }

    /// <summary>
    /// If the stored device language differs from the present one, the device's language replaces
    /// the choice. If it is the same, the choice stays, except that "fr" falls back to zh_CN. The
    /// locale "C" counts as English.
    /// </summary>
    [Theory]
    [InlineData(null, null, "ja_JP.UTF-8", "jp", "jp")] // first start
    [InlineData("en", "ko", "ja_JP.UTF-8", "jp", "jp")] // the device changed its language
    [InlineData("jp", "ko", "ja_JP.UTF-8", "jp", "ko")]
    [InlineData("jp", "fr", "ja_JP.UTF-8", "jp", "zh_CN")] // not on offer
    [InlineData("en", "ko", "C", "en", "ko")]
    public void The_choices_are_kept_but_everybody_reads_traditional_chinese(
        string? lastDevice, string? chosen, string locale, string device, string kept)
    {
        var before = Environment.GetEnvironmentVariable("LC_ALL");
        // LC_ALL belongs to the whole process, so its restoring is registered before it is
        // changed.
        AtEnd(() => Environment.SetEnvironmentVariable("LC_ALL", before));
        Environment.SetEnvironmentVariable("LC_ALL", locale);
        UserDefaults.SetStringToUserDefaults(lastDevice, LanguageUtils.SysLanguage);
        UserDefaults.SetStringToUserDefaults(chosen, LanguageUtils.AppLanguage);

        // The file is the same for all rows, whatever choice is stored.
        Assert.Equal("Localizable-zh_Hant.json", LanguageUtils.GetCurrentLocalizedFileName());
        Assert.Equal(device, UserDefaults.StringFromUserDefaults(LanguageUtils.SysLanguage));
        Assert.Equal(kept, UserDefaults.StringFromUserDefaults(LanguageUtils.AppLanguage));
    }

    /// <summary>
    /// Region or script decides between the two Chinese codes, with either separator. A language
    /// that is not offered, such as German, becomes English.
    /// </summary>
    [Theory]
    [InlineData("zh_TW.UTF-8", "zh_Hant")]
    [InlineData("zh-Hant-HK", "zh_Hant")]
    [InlineData("zh_CN", "zh_CN")]
    [InlineData("ko", "ko")]
    [InlineData("de_DE@euro", "en")]
    public void The_device_speaks_one_of_the_games_languages(string locale, string code) =>
        Assert.Equal(code, LanguageUtils.CodeFor(locale));
}
