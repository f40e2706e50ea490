using EducationUI;

namespace TrainingUI;

// TODO: books - their page
public partial class BookPageNode
{
    public void reload(EducationNode educationNode) { }

    public void onView() { }

    public void viewAllBook() { }
}
