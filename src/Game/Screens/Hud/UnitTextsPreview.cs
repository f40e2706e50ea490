/*
 * Lays out the texts, bars and speech bubbles of units in a grid on a plain field. Put creates
 * each one and centres it in its cell; the constructor then sets its style and content. The number
 * samples also add a transition to motions, which a later step plays together and the final check
 * watches until none is playing.
 */
using Engine.UI.Previews;

namespace EducationUI;

/// <summary>All texts and bars over units, in each of their styles.</summary>
public sealed class UnitTextsPreview : Preview
{
    /// <summary>
    /// A sample's index is also its style's page index, so changing the order shows the texts in
    /// other styles.
    /// </summary>
    private static readonly string[] Samples =
        ["3,482", "12,860", "+850", "-126", "9,120", "640", "312", "48.2K", "我閃!", "1.36M", "2,204"];

    private readonly UIComponent field = new() { Size = UIRoot.Instance.Size };
    private readonly List<Transition> motions = [];

    public UnitTextsPreview()
    {
        UIRoot.Instance.AddChild(field);
        field.AddChild(new Graph { Size = field.Size, Color = Color.Parse("#E9DFC8") });
        // Three to a row, the eleven samples end in column 1 of row 3. Column 2 of that row is
        // left for the named skill below.
        for (var look = 0; look < Samples.Length; look++)
        {
            var text = Put<UnitTextNode>(UnitTextNode.URL, look % 3, look / 3);
            // The style comes before the text because showText writes into the current style's
            // label. In the other order, a label of the earlier style could keep the number.
            text.page.SelectedIndex = look;
            text.showText(Samples[look]);
            motions.Add(look is (int)DamageTextType.critical1 or (int)DamageTextType.critical2 ? text.lani4 : text.lani2);
        }

        var name = Put<UnitTextNode>(UnitTextNode.URL, 2, 3);
        // This icon page selects damageLabel2, whichever text page is set next.
        name.iconPage.SelectedIndex = (int)DamageIconType.fgText;
        name.page.SelectedPage = "heal";
        name.showText("淨心大法", "ui://EducationUI/buff_剑气");

        Put<EnemyHealthNode>(EnemyHealthNode.URL, 0, 4).Value = 60;
        var hero = Put<HeroHealthNode>(HeroHealthNode.URL, 1, 4);
        hero.Value = 80;
        hero.hasShieldStatus.SelectedIndex = 1;
        hero.shieldNode.Value = 50;
        Put<UnitNameNode>(UnitNameNode.URL, 2, 4).label.Text = "斗笠劍客";
        Put<UnitDotNode>(UnitDotNode.URL, 0, 5).label2.Text = "x3";
        Put<UnitSignNode>(UnitSignNode.URL, 1, 5).Value = 40;
        Put<HeroDialogNode1>(HeroDialogNode1.URL, 0, 6).setDescLabel("看劍！");
        var bubble = Put<HeroDialogNode1>(HeroDialogNode1.URL, 1.8f, 6);
        bubble.setDescLabel("這一關的首領，聽說連輕功都練過。");
        bubble.setRight();

        Put<HeroDialogNode1>(HeroDialogNode1.URL, 1.8f, 7).setDescLabel("鞋在那兒呢。");

        var wide = Put<HeroDialogNode>(HeroDialogNode.URL, 0, 7);
        wide.dialogLabel.Text = "且慢！";
        wide.setLeft();

        Step("each in its look", static () => { });
        Step("they rise", () => motions.ForEach(static motion => motion.Play()));
        // Watches the number samples; the other nodes have no transition in the list.
        Expect("all are gone", () => motions.TrueForAll(static motion => !motion.Playing));
    }

    /// <summary>
    /// The pivot is the anchor, so the position is the middle of the node. Column 1.8 in row 6
    /// gives 1126, 2100; a fractional column makes room for wide bubbles.
    /// </summary>
    private T Put<T>(string url, float column, int row) where T : UIObject
    {
        var made = (T)UIPackages.Create(url)!;
        made.SetPivot(0.5f, 0.5f, asAnchor: true);
        made.Position = new Vector2(280 + column * 470, 300 + row * 300);
        field.AddChild(made);
        return made;
    }
}
