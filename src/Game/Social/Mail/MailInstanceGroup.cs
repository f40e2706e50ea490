namespace Game.Social;

/// <summary>The mails into which one list of rewards was split. They share a text, and their titles are numbered.</summary>
public sealed class MailInstanceGroup(List<MailInstance> instanceList)
{
    public List<MailInstance> mailInstance => instanceList;

    public string? name
    {
        get;
        set
        {
            field = value;
            for (var i = 0; i < instanceList.Count; i++)
                instanceList[i].name = instanceList.Count == 1 ? value : $"{value}({i + 1})";
        }
    }

    public string? desc
    {
        get;
        set
        {
            field = value;
            foreach (var mail in instanceList)
                mail.desc = value;
        }
    }
}
