/*
 * Lights the stars from the first up to the grade's number: grade 3 lights three.
 */
namespace Fernhoof.Horses;

/// <summary>A horse's grade as stars.</summary>
public class UIHorseGrade : Component
{
    public List<SceneObject> m_stars = [];

    public void initialize(eHorseGrade grade)
    {
        for (int i = 0; i < m_stars.Count; i++)
            m_stars[i].SetActive(i < (int)grade);
    }
}
